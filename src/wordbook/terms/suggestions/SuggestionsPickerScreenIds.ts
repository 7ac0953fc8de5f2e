/**
 * Names the test ID that the suggestions sheet carries.
 */
export enum SuggestionsPickerScreenIds {
  SCREEN = "SUGGESTIONS_PICKER_SCREEN",
}
