/**
 * Test ids for the add screen and for its top bar.
 */
export enum AddSetScreenIds {
  SCREEN = "ADD_SET_SCREEN",
  TOP_BAR = "ADD_SET_TOP_BAR",
}
