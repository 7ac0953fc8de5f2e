/**
 * Test IDs by which the edit screen and its top bar are found.
 */
export enum EditVocabularyScreenIds {
  SCREEN = "EDIT_VOCABULARY_SCREEN",
  TOP_BAR = "EDIT_VOCABULARY_TOP_BAR",
}
