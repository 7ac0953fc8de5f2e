import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

/** Stores settings of the current set. Its other settings stay as they are. */
export async function saveSetRows(
  eventBus: EventBus,
  setStore: Pick<ObservableSetStore, "existingCurrentSet">,
  extraData: readonly { dataName: SetExtraDataName; dataValue: unknown }[],
  callbacks: SaveCallbacks,
): Promise<void> {
  const { setId } = setStore.existingCurrentSet;
  try {
    await eventBus.request(
      ActionType.SET__EDIT,
      { set: { setId, extraData } },
      { onProgress: () => callbacks.onSaving() },
    );
  } catch (caught) {
    callbacks.onSaveFailed(toFailure(caught));
    return;
  }
  callbacks.onSaveSucceeded();
}
