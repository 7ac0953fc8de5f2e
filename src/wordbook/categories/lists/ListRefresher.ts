import { type IObservableValue, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";

export interface ListNotices {
  readonly shouldShowRefreshNotice: IObservableValue<boolean>;
}

/** Reloads a list after changes that the learner makes on its screen. Others wait until it is shown again. */
export class ListRefresher {
  private isShown = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly notices: ListNotices,
    private readonly refresh: () => void,
  ) {}

  /** What other devices have changed is only offered, unless the list `followsSync`: a long one would lose its place. */
  start(changes: readonly ActionType[], { followsSync = false } = {}): void {
    this.eventBus.subscribe(on([...changes], () => this.onChanged()));
    this.eventBus.subscribe(
      on(ActionType.SYNC__SYNC_COMPLETED, ({ needUpdateMyLibraryScreen }) => {
        if (!needUpdateMyLibraryScreen) return;
        if (followsSync) this.onChanged();
        else this.offer();
      }),
    );
  }

  onAppear(): void {
    this.isShown = true;
    if (this.notices.shouldShowRefreshNotice.get()) this.refresh();
  }

  onDisappear(): void {
    this.isShown = false;
  }

  private onChanged(): void {
    if (this.isShown) this.refresh();
    else this.offer();
  }

  private offer(): void {
    runInAction(() => this.notices.shouldShowRefreshNotice.set(true));
  }
}
