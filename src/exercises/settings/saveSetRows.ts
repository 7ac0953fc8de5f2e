import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

/** Stores settings of the current set. Its other settings stay as they are. */
export const saveSetRows = (
  eventBus: EventBus,
  setStore: Pick<ObservableSetStore, "existingCurrentSet">,
  extraData: readonly { dataName: SetExtraDataName; dataValue: unknown }[],
  onProgress?: () => void,
): Promise<unknown> =>
  eventBus.request(
    ActionType.SET__EDIT,
    { set: { setId: setStore.existingCurrentSet.setId, extraData } },
    { onProgress },
  );
