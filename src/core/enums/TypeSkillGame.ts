/**
 * Skills in a game; the values are capitalised words, unlike LearningType's.
 */
export enum TypeSkillGame {
  INPUT = "Input",
  WRITING = "Writing",
  SPEAKING = "Speaking",
}
