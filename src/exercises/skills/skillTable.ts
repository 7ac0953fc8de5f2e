import { ErrorCode } from "@/core/enums/ErrorCode";
import { LearningType } from "@/core/enums/LearningType";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";

/** What games do differently for each skill that they review. Its name in `requests` begins those to the sagas. */
export const skillTable = {
  [TypeSkillGame.INPUT]: {
    fetch: "inputFetch",
    notEnough: ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY,
    requests: "SPACED_REPETITION",
    lessonType: "spaced-repetition",
    counts: "spacedRepetitionCounts",
    typeGame: "input",
    learningType: LearningType.INPUT,
  },
  [TypeSkillGame.WRITING]: {
    fetch: "writingFetch",
    notEnough: ErrorCode.WRITING__INSUFFICIENT_VOCABULARY,
    requests: "WRITING",
    lessonType: "writing",
    counts: "writingCounts",
    typeGame: "writing",
    learningType: LearningType.WRITING,
  },
  [TypeSkillGame.SPEAKING]: {
    fetch: "speakFetch",
    notEnough: ErrorCode.SPEAKING__INSUFFICIENT_VOCABULARY,
    requests: "SPEAKING",
    lessonType: "speaking",
    counts: "speakingCounts",
    typeGame: "speaking",
    learningType: LearningType.SPEAK,
  },
} as const;
