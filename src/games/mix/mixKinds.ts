/*
 * Ties each mode that the mix game can ask in to its id, section and skill. planQuestions looks up
 * the ids among the chosen kinds, so a mode whose id is not among them gets no questions.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

/**
 * The record below is keyed by this union, so a mode added here doesn't compile until it has an
 * entry there.
 */
export type MixMode =
  | ModeMixGame.MULTIPLE_CHOICE
  | ModeMixGame.WORD_CONSTRUCTOR
  | ModeMixGame.FILL_IN_THE_BLANK
  | ModeMixGame.SPEAK;

interface MixKind {
  /** As the learner's choice of kinds names it. */
  id: string;
  section: SkillGameRules["section"];
  skill: TypeSkillGame;
}

const { INPUT, WRITING, SPEAKING } = TypeSkillGame;

/** The kinds of questions that the game can ask. */
export const mixKinds: Readonly<Record<MixMode, MixKind>> = {
  [ModeMixGame.MULTIPLE_CHOICE]: { id: "multipleChoice", section: "multi", skill: INPUT },
  [ModeMixGame.WORD_CONSTRUCTOR]: { id: "wc", section: "wordConstructor", skill: INPUT },
  [ModeMixGame.FILL_IN_THE_BLANK]: { id: "fillInTheBlank", section: "fillInTheBlank", skill: WRITING },
  [ModeMixGame.SPEAK]: { id: "speak", section: "speak", skill: SPEAKING },
};
