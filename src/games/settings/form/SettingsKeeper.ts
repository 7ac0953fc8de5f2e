import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

/** Reads and stores the settings of a screen. */
export interface SettingsKeeper<Settings> {
  getCurrentSettings(): Settings;
  saveSettings(settings: Settings, callbacks: SaveCallbacks): void;
}
