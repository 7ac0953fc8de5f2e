import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

export interface ListCallbacks {
  onSaving?(): void;
  onSaveSucceeded?(): void;
  onSaveFailed?(failure: Failure): void;
}

/** A list is stored whole, so each change waits for the one before: it would undo it otherwise. */
let lastChange: Promise<void> = Promise.resolve();

/** Changes a list of the set that is learned now. Without a set there is nowhere to keep it. */
export function changeSetList<Item>(
  eventBus: EventBus,
  { currentSet: set }: Pick<ObservableSetStore, "currentSet">,
  dataName: SetExtraDataName,
  change: (items: readonly Item[]) => readonly Item[],
  { onSaving, onSaveSucceeded, onSaveFailed }: ListCallbacks = {},
): void {
  if (!set) {
    onSaveFailed?.({ errorCode: ErrorCode.GENERAL__INVALID_DATA, error: new Error("No set is selected.") });
    return;
  }
  const publish = (onEnd: () => void) => {
    const dataValue = change((set.getSetting(dataName) as readonly Item[] | undefined) ?? []);
    const edit = { setId: set.setId, extraData: [{ dataName, dataValue }] };
    eventBus.pubsub(
      createAction(ActionType.SET__EDIT, { set: edit, doNotPublishEvent: true }),
      group(
        on(ActionType.SET__EDITING, () => onSaving?.()),
        once(ActionType.SET__EDIT_SUCCEEDED, () => {
          onEnd();
          onSaveSucceeded?.();
        }),
        once<Failure>(ActionType.SET__EDIT_FAILED, (failure) => {
          onEnd();
          onSaveFailed?.(failure);
        }),
      ),
    );
  };
  lastChange = lastChange
    .then(() => new Promise<void>(publish))
    .catch((failure) => reportFailure(failure, dataName));
}
