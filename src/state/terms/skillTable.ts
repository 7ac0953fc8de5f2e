import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { LearningType } from "@/core/enums/LearningType";
import { LessonType } from "@/core/enums/LessonType";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { SpeakingScheduler } from "@/database/schedulers/SpeakingScheduler";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";

/** The skills that terms are reviewed in: how each schedules them, and what it is called elsewhere. */
export const skillTable = {
  [TypeSkillGame.INPUT]: {
    Scheduler: SpacedRepetitionScheduler,
    maxLevel: config.spacedRepetition.maxLevel,
    /** Stored with the result of a review, and part of the name of each request. */
    lessonType: LessonType.SPACED_REPETITION,
    /** What its time counts as. */
    learningType: LearningType.INPUT,
    /** In what is logged, and in the table of what learners call it. */
    name: "input",
    /** What is due and new, and how far the terms have come, in a word book. */
    counts: "spacedRepetitionCounts",
    levels: "sr",
    /** The grades of a play that trains several skills. */
    grades: "gradeInputList",
    /** The game that reviews it first of all. */
    game: ScreenName.SPACED_REPETITION_SCREEN,
    /** How games ask for its terms, and what they hear when too few are due. */
    fetch: "inputFetch",
    notEnough: ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY,
  },
  [TypeSkillGame.WRITING]: {
    Scheduler: WritingScheduler,
    maxLevel: config.writing.maxLevel,
    lessonType: LessonType.WRITING,
    learningType: LearningType.WRITING,
    name: "writing",
    counts: "writingCounts",
    levels: "wr",
    grades: "gradeWritingList",
    game: ScreenName.FILL_IN_THE_BLANK_SCREEN,
    fetch: "writingFetch",
    notEnough: ErrorCode.WRITING__INSUFFICIENT_VOCABULARY,
  },
  [TypeSkillGame.SPEAKING]: {
    Scheduler: SpeakingScheduler,
    // Speaking goes as far as writing does.
    maxLevel: config.writing.maxLevel,
    lessonType: LessonType.SPEAKING,
    learningType: LearningType.SPEAK,
    name: "speaking",
    counts: "speakingCounts",
    levels: "sk",
    grades: "gradeSpeakList",
    game: ScreenName.SPEAK_SCREEN,
    fetch: "speakFetch",
    notEnough: ErrorCode.SPEAKING__INSUFFICIENT_VOCABULARY,
  },
} as const;
