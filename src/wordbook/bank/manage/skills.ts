/*
 * Describes each skill as data, so that screens can treat them alike. An entry names its icon, the
 * feature setting that enables it, its counts and its game mode, and can read its own level counts
 * from a category.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";

/**
 * The prefix picks the fields: "wr" reads wrLevel0Count, wrLevel1To3Count and so on. The total is
 * the category's own, the same for every skill.
 */
const getLevels = (category: ObservableCategory, skill: "sr" | "wr" | "sk") => ({
  totalCount: category.totalCount,
  level0Count: category[`${skill}Level0Count`],
  level1To3Count: category[`${skill}Level1To3Count`],
  level4To6Count: category[`${skill}Level4To6Count`],
  level7To8Count: category[`${skill}Level7To8Count`],
  level9To10Count: category[`${skill}Level9To10Count`],
});

/**
 * Derived from the function, so a new level band is added in one place.
 */
export type LevelCounts = ReturnType<typeof getLevels>;

/** What a word book can be practised for, and how far its words have come in it. */
export const skills = [
  {
    name: "flashcards",
    icon: "book-open",
    feature: "spacedRepetitionEnabled",
    counts: "spacedRepetitionCounts",
    modeGame: ModeMixGame.FLASH_CARD,
    getLevels: (category: ObservableCategory) => getLevels(category, "sr"),
  },
  {
    name: "writing",
    icon: "edit-3",
    feature: "writingEnabled",
    counts: "writingCounts",
    modeGame: ModeMixGame.FILL_IN_THE_BLANK,
    getLevels: (category: ObservableCategory) => getLevels(category, "wr"),
  },
  {
    name: "speaking",
    icon: "mic",
    feature: "speakingEnabled",
    counts: "speakingCounts",
    modeGame: ModeMixGame.SPEAK,
    getLevels: (category: ObservableCategory) => getLevels(category, "sk"),
  },
] as const;

/**
 * The union of the literal entries, which is why the array needs its const assertion.
 */
export type Skill = (typeof skills)[number];
