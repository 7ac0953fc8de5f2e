/**
 * Gives the edit screen and its top bar fixed ids.
 */
export enum EditSetScreenIds {
  SCREEN = "EDIT_SET_SCREEN",
  TOP_BAR = "EDIT_SET_TOP_BAR",
}
