import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import type { EventBus } from "@/core/events/EventBus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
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
    private readonly setStore: ObservableSetStore,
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
      this.dialogDelegate.dismiss(() =>
        this.rootScreenDelegate.setRootToSingleScreen(ScreenName.CREATE_FIRST_SET_SCREEN),
      );
      return;
    }
    showSnackBar({
      text: formatString(setStrings[DONE[setStatus]], sets.map(({ setName }) => setName).join(", ")),
      actionText: strings.undo,
      onAction: () => {
        for (const { set, setStatus: earlier } of before) this.save(set, earlier);
        if (isLeaving && currentSetId) this.select(currentSetId);
      },
    });
  }

  select(setId: string): void {
    this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId }));
  }

  private selectOther(sets: readonly ObservableSet[]): boolean {
    const left = new Set(sets.map(({ setId }) => setId));
    const other = [...this.setStore.existingActiveSetList.keys()].find((setId) => !left.has(setId));
    if (other) this.select(other);
    return other !== undefined;
  }

  private async save({ setId }: ObservableSet, setStatus: SetStatus): Promise<void> {
    try {
      await this.eventBus.request(ActionType.SET__EDIT, { set: { setId, setStatus } });
    } catch (caught) {
      this.dialogDelegate.showSaveFailedDialog(toFailure(caught));
    }
  }
}
