import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { saveSetRows } from "@/exercises/settings/saveSetRows";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SettingsKeeper } from "./GameSettingsScreenDelegate";

/** For settings of the current set that are stored as one record: it is always saved whole. */
export const createRecordKeeper = <Settings>(
  eventBus: EventBus,
  setStore: ObservableSetStore,
  dataName: SetExtraDataName,
  reader: Pick<SettingsKeeper<Settings>, "getCurrentSettings">,
): SettingsKeeper<Settings> => ({
  getCurrentSettings: () => reader.getCurrentSettings(),
  saveSettings: (dataValue, onProgress) =>
    saveSetRows(eventBus, setStore, [{ dataName, dataValue }], onProgress),
});
