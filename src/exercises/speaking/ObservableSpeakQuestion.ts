import type { SkillQuestion } from "../play/SkillGameModel";

/** Asks to say a term. `transcript` is a sentence that holds it, if there is one. */
export interface ObservableSpeakQuestion extends SkillQuestion {
  meaning: string;
}
