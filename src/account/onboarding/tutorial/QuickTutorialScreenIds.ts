/**
 * Names the test IDs of the tutorial screen and its button.
 */
export enum QuickTutorialScreenIds {
  SCREEN = "QUICK_TUTORIAL_SCREEN",
  START_BTN = "START_TUTORIAL_BTN",
  NEXT_BTN = "NEXT_BTN",
}
