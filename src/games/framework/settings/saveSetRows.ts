/*
 * Sends the given rows as an edit of the current set over the event bus, and lets the caller's
 * callbacks follow the save.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "../skills/SaveCallbacks";
import { saveWithCallbacks } from "../skills/saveWithCallbacks";

/** Stores settings of the current set. Its other settings stay as they are. */
export function saveSetRows(
  eventBus: EventBus,
  setStore: Pick<ObservableSetStore, "existingCurrentSet">,
  extraData: readonly { dataName: SetExtraDataName; dataValue: unknown }[],
  callbacks: SaveCallbacks,
): void {
  // Read before sending, so the rows belong to the set that is current at this call, even if
  // another is chosen while the save runs.
  const { setId } = setStore.existingCurrentSet;
  // The three types must be those of `SET__EDIT`, the action that is sent.
  saveWithCallbacks(
    eventBus,
    createAction(ActionType.SET__EDIT, { set: { setId, extraData } }),
    {
      saving: ActionType.SET__EDITING,
      succeeded: ActionType.SET__EDIT_SUCCEEDED,
      failed: ActionType.SET__EDIT_FAILED,
    },
    callbacks,
  );
}
