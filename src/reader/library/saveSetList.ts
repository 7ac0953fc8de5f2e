/*
 * Sends one named list as an edit of the current set and translates the resulting events into
 * optional callbacks. It returns at once, so the callbacks are the only way to learn the outcome.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

export interface ListCallbacks {
  onSaving?(): void;
  onSaveSucceeded?(): void;
  onSaveFailed?(failure: Failure): void;
}

/** Stores a whole list with the set that is learned now. Without a set there is nowhere to keep it. */
export function saveSetList(
  eventBus: EventBus,
  { currentSet }: Pick<ObservableSetStore, "currentSet">,
  dataName: SetExtraDataName,
  dataValue: readonly unknown[],
  { onSaving, onSaveSucceeded, onSaveFailed }: ListCallbacks = {},
): void {
  // None of the callbacks runs in this case, not even `onSaveFailed`.
  if (!currentSet) return;
  // The value stands for the whole list: to add one record, a caller passes the existing ones
  // along with it.
  const set = { setId: currentSet.setId, extraData: [{ dataName, dataValue }] };
  eventBus.pubsub(
    createAction(ActionType.SET__EDIT, { set, doNotPublishEvent: true }),
    group(
      on(ActionType.SET__EDITING, () => onSaving?.()),
      once(ActionType.SET__EDIT_SUCCEEDED, () => onSaveSucceeded?.()),
      once<Failure>(ActionType.SET__EDIT_FAILED, (failure) => onSaveFailed?.(failure)),
    ),
  );
}
