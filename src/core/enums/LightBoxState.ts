/**
 * Whether a light box is mounted, in lower case unlike ScreenState.
 */
export enum LightBoxState {
  MOUNTED = "mounted",
  UNMOUNTED = "unmounted",
}
