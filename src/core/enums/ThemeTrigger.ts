/**
 * Choices of theme, fixed or left to the system, in readable English.
 */
export enum ThemeTrigger {
  SYSTEM = "System",
  ALWAYS_LIGHT = "Light",
  ALWAYS_DARK = "Dark",
}
