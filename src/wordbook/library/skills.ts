/*
 * Ties each skill to the property names by which a word book is read for it; getTypeCount, for
 * one, indexes a book with counts. The getLevels functions bring the counters of a skill into one
 * common shape.
 */
import type { ObservableCategory } from "@/state/terms/ObservableCategory";

/**
 * The prefix picks the counters, so "sr" reads srLevel0Count. The total has no prefix, as it is
 * the same for each skill.
 */
const getLevels = (category: ObservableCategory, skill: "sr" | "wr" | "sk") => ({
  totalCount: category.totalCount,
  level0Count: category[`${skill}Level0Count`],
  level1To3Count: category[`${skill}Level1To3Count`],
  level4To6Count: category[`${skill}Level4To6Count`],
  level7To8Count: category[`${skill}Level7To8Count`],
  level9To10Count: category[`${skill}Level9To10Count`],
});

/** What a word book can be practised for, and how far its words have come in it. */
export const skills = {
  input: {
    lessonType: "SPACED_REPETITION",
    name: "flashcards",
    icon: "layers",
    feature: "spacedRepetitionEnabled",
    counts: "spacedRepetitionCounts",
    opener: "goToSpacedRepetition",
    getLevels: (category: ObservableCategory) => getLevels(category, "sr"),
  },
  writing: {
    lessonType: "WRITING",
    name: "writing",
    icon: "edit-3",
    feature: "writingEnabled",
    counts: "writingCounts",
    opener: "goToWriting",
    getLevels: (category: ObservableCategory) => getLevels(category, "wr"),
  },
  speaking: {
    lessonType: "SPEAKING",
    name: "speaking",
    icon: "mic",
    feature: "speakingEnabled",
    counts: "speakingCounts",
    opener: "goToSpeaking",
    getLevels: (category: ObservableCategory) => getLevels(category, "sk"),
  },
} as const;

/** The skill whose due words a game takes. */
export type PracticeSkill = keyof typeof skills;
/**
 * The const assertion above keeps counts a union of literal names, which getTypeCount needs to
 * pick those properties from ObservableCategory.
 */
export type Skill = (typeof skills)[PracticeSkill];
