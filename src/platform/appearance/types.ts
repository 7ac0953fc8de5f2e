export type ColorScheme = "light" | "dark";

export interface Appearance {
  /** Light when the system has no preference. */
  getColorScheme(): ColorScheme;
  /**
   * Tells the system in which colours the app is shown, for what the system itself draws: the keyboard, dialogs, bars.
   * On phones it is what `getColorScheme` answers from then on; "auto" gives the device's preference back.
   */
  setColorScheme(colorScheme: ColorScheme | "auto"): void;
  /** The colour behind the app, which shows while the display turns, is pulled too far or has nothing drawn yet. */
  setGround(color: string): void;
  /** Calls the listener at every change from now on; returns what ends that. */
  subscribe(listener: (colorScheme: ColorScheme) => void): () => void;
}
