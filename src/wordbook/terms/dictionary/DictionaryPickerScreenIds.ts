/**
 * Holds the same text that the picker's sheet carries as its test ID.
 */
export enum DictionaryPickerScreenIds {
  SCREEN = "DICTIONARY_PICKER_SCREEN",
}
