import { type IObservableValue, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";

/**
 * Reloads a list after changes that the learner makes on its screen. Changes from other screens wait until it is
 * shown again, and those from other devices until the learner asks for them.
 */
export class ListRefresher {
  private isShown = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly shouldShowRefreshNotice: IObservableValue<boolean>,
    private readonly refresh: () => void,
  ) {}

  start(changes: ActionType[]): void {
    this.eventBus.subscribe(
      on(changes, () => {
        if (this.isShown) this.refresh();
        else this.offer();
      }),
    );
    this.eventBus.subscribe(
      on(
        ActionType.SYNC__SYNC_COMPLETED,
        ({ needUpdateMyLibraryScreen }: { needUpdateMyLibraryScreen?: boolean }) => {
          if (needUpdateMyLibraryScreen) this.offer();
        },
      ),
    );
  }

  onAppear(): void {
    this.isShown = true;
    if (this.shouldShowRefreshNotice.get()) this.refresh();
  }

  onDisappear(): void {
    this.isShown = false;
  }

  private offer(): void {
    runInAction(() => this.shouldShowRefreshNotice.set(true));
  }
}
