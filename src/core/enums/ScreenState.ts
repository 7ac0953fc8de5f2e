/**
 * Whether a screen is mounted, in capitals unlike LightBoxState.
 */
export enum ScreenState {
  MOUNTED = "MOUNTED",
  UNMOUNTED = "UNMOUNTED",
}
