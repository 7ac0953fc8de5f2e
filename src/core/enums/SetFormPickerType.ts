/**
 * Tells which of the two pickers in a set's form is meant.
 */
export enum SetFormPickerType {
  LEARN = "LEARN",
  TRANSLATED_INTO = "TRANSLATED_INTO",
}
