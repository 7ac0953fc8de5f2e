import { LearningType } from "@/core/enums/LearningType";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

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
  /** What its time counts as. */
  learningType: LearningType;
  /** Where the grades of its skill are kept. */
  grades: "gradeInputList" | "gradeWritingList" | "gradeSpeakList";
}

const input = {
  skill: TypeSkillGame.INPUT,
  learningType: LearningType.INPUT,
  grades: "gradeInputList",
} as const;

/** The kinds of questions that the game can ask. */
export const mixKinds: Readonly<Record<MixMode, MixKind>> = {
  [ModeMixGame.MULTIPLE_CHOICE]: { id: "multipleChoice", section: "multi", ...input },
  [ModeMixGame.WORD_CONSTRUCTOR]: { id: "wc", section: "wordConstructor", ...input },
  [ModeMixGame.FILL_IN_THE_BLANK]: {
    id: "fillInTheBlank",
    section: "fillInTheBlank",
    skill: TypeSkillGame.WRITING,
    learningType: LearningType.WRITING,
    grades: "gradeWritingList",
  },
  [ModeMixGame.SPEAK]: {
    id: "speak",
    section: "speak",
    skill: TypeSkillGame.SPEAKING,
    learningType: LearningType.SPEAK,
    grades: "gradeSpeakList",
  },
};
