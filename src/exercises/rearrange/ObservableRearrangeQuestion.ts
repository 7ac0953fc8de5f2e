import type { SkillQuestion } from "../play/SkillGameModel";

/** Asks for a sentence, or for a term alone, to be put together. `transcript` is what comes out. */
export interface ObservableRearrangeQuestion extends SkillQuestion {
  meaning: string;
  /** In the right order. */
  correctAnswers: readonly string[];
  /** In the order shown. */
  randomAnswers: readonly string[];
}
