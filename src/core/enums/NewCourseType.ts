/**
 * Kinds of course, with capitalised English words as values.
 */
export enum NewCourseType {
  PRONUNCIATION = "Pronunciation",
  GRAMMAR = "Grammar",
  VOCABULARY = "Vocabulary",
}
