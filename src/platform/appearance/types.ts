export type ColorScheme = "light" | "dark";

export interface Appearance {
  /** Light when the system has no preference. */
  getColorScheme(): ColorScheme;
  /** Calls the listener at every change from now on; returns what ends that. */
  subscribe(listener: (colorScheme: ColorScheme) => void): () => void;
}
