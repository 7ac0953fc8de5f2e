import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import type { EventBus } from "@/core/events/EventBus";
import { once } from "@/core/events/once";
import type { Observer } from "@/core/observer/Observer";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { setStrings } from "../setStrings";

const DONE = {
  [SetStatus.ACTIVE]: "isActive",
  [SetStatus.ARCHIVED]: "isArchived",
  [SetStatus.DELETED]: "isDeleted",
} as const;

/** Archives, deletes and restores sets at once, and offers to undo it. */
export class SetStatusDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly setStore: ObservableSetStore,
    private readonly observableLightBox: ObservableLightBox,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  change(sets: readonly ObservableSet[], setStatus: SetStatus): void {
    const before = sets.map((set) => ({ set, setStatus: set.setStatus }));
    const { currentSetId } = this.setStore;
    const isLeaving = setStatus !== SetStatus.ACTIVE && sets.some(({ setId }) => setId === currentSetId);
    for (const set of sets) this.save(set, setStatus);
    if (isLeaving && !this.selectOther(sets)) {
      // The tabs can't do without a set.
      this.observer.when(
        () => this.observableLightBox.state === LightBoxState.UNMOUNTED,
        () => this.rootScreenDelegate.setRootToSingleScreen(ScreenName.CREATE_FIRST_SET_SCREEN),
      );
      return;
    }
    showSnackBar({
      text: formatString(setStrings[DONE[setStatus]], sets.map(({ setName }) => setName).join(", ")),
      actionText: strings.undo,
      onAction: () => {
        for (const { set, setStatus: earlier } of before) this.save(set, earlier);
        if (isLeaving) this.select(currentSetId);
      },
    });
  }

  select(setId: string | undefined): void {
    this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId }));
  }

  private selectOther(sets: readonly ObservableSet[]): boolean {
    const left = new Set(sets.map(({ setId }) => setId));
    const other = [...this.setStore.existingActiveSetList.keys()].find((setId) => !left.has(setId));
    if (other) this.select(other);
    return other !== undefined;
  }

  private save({ setId }: ObservableSet, setStatus: SetStatus): void {
    this.eventBus.pubsub(
      createAction(ActionType.SET__EDIT, { set: { setId, setStatus } }),
      once(ActionType.SET__EDIT_FAILED, (failure: Failure) =>
        this.dialogDelegate.showSaveFailedDialog(failure),
      ),
    );
  }
}
