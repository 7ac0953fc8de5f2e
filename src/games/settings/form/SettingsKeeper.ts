/** Reads and stores the settings of a screen. */
export interface SettingsKeeper<Settings> {
  getCurrentSettings(): Settings;
  saveSettings(settings: Settings, onProgress?: () => void): Promise<unknown>;
}
