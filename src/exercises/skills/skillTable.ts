import { ErrorCode } from "@/core/enums/ErrorCode";
import { LearningType } from "@/core/enums/LearningType";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { SkillCountsDelegate } from "./SkillCountsDelegate";
import { SpacedRepetitionSaveResultDelegate } from "./SpacedRepetitionSaveResultDelegate";
import { SpeakingSaveResultDelegate } from "./SpeakingSaveResultDelegate";
import { WritingSaveResultDelegate } from "./WritingSaveResultDelegate";

class WritingCountsDelegate extends SkillCountsDelegate {
  protected readonly skill = "WRITING";
}

class SpeakCountsDelegate extends SkillCountsDelegate {
  protected readonly skill = "SPEAKING";
}

export class SpacedRepetitionCountsDelegate extends SkillCountsDelegate {
  protected readonly skill = "SPACED_REPETITION";
}

/** What games do differently for each skill that they review. */
export const skillTable = {
  [TypeSkillGame.INPUT]: {
    fetch: "inputFetch",
    notEnough: ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY,
    SaveResultDelegate: SpacedRepetitionSaveResultDelegate,
    CountsDelegate: SpacedRepetitionCountsDelegate,
    lessonType: "spaced-repetition",
    counts: "spacedRepetitionCounts",
    typeGame: "input",
    learningType: LearningType.INPUT,
  },
  [TypeSkillGame.WRITING]: {
    fetch: "writingFetch",
    notEnough: ErrorCode.WRITING__INSUFFICIENT_VOCABULARY,
    SaveResultDelegate: WritingSaveResultDelegate,
    CountsDelegate: WritingCountsDelegate,
    lessonType: "writing",
    counts: "writingCounts",
    typeGame: "writing",
    learningType: LearningType.WRITING,
  },
  [TypeSkillGame.SPEAKING]: {
    fetch: "speakFetch",
    notEnough: ErrorCode.SPEAKING__INSUFFICIENT_VOCABULARY,
    SaveResultDelegate: SpeakingSaveResultDelegate,
    CountsDelegate: SpeakCountsDelegate,
    lessonType: "speaking",
    counts: "speakingCounts",
    typeGame: "speaking",
    learningType: LearningType.SPEAK,
  },
} as const;
