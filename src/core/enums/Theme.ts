/**
 * The two themes; following the system is a ThemeTrigger instead.
 */
export enum Theme {
  LIGHT = "light",
  DARK = "dark",
}
