/**
 * Ways of learning; the values are in capitals, unlike TypeSkillGame's.
 */
export enum LearningType {
  INPUT = "INPUT",
  WRITING = "WRITING",
  SPEAK = "SPEAK",
}
