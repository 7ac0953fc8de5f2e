import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

/** A list is stored whole, so each change waits for the one before: it would undo it otherwise. */
let lastChange: Promise<unknown> = Promise.resolve();

/** Changes a list of the set that is learned now. Without a set there is nowhere to keep it. */
export function changeSetList<Item>(
  eventBus: EventBus,
  { currentSet: set }: Pick<ObservableSetStore, "currentSet">,
  dataName: SetExtraDataName,
  change: (items: readonly Item[]) => readonly Item[],
  { onSaving, onSaveSucceeded, onSaveFailed }: Partial<SaveCallbacks> = {},
): void {
  if (!set) {
    onSaveFailed?.({ errorCode: ErrorCode.GENERAL__INVALID_DATA, error: new Error("No set is selected.") });
    return;
  }
  const save = () => {
    const dataValue = change((set.getSetting(dataName) as readonly Item[] | undefined) ?? []);
    const edit = { setId: set.setId, extraData: [{ dataName, dataValue }] };
    return eventBus
      .request(
        ActionType.SET__EDIT,
        { set: edit, doNotPublishEvent: true },
        { outlivesScreen: true, onProgress: () => eventBus.isClosed || onSaving?.() },
      )
      .then(
        () => eventBus.isClosed || onSaveSucceeded?.(),
        // A change that was lost is told also when its screen has gone.
        (caught) => onSaveFailed?.(toFailure(caught)),
      );
  };
  lastChange = lastChange.then(save).catch((failure) => reportFailure(failure, dataName));
}
