const SKILLS = ["sr", "wr", "sk"] as const;
const RANGES = ["0", "1To3", "4To6", "7To8", "9To10"] as const;

/** How many terms of a word book stand at which level in each skill. */
export const LEVEL_COUNTS = SKILLS.flatMap((skill) =>
  RANGES.map((range) => `${skill}Level${range}Count` as const),
);

export type LevelCounts = Record<(typeof LEVEL_COUNTS)[number], number>;

export const NO_LEVELS = Object.fromEntries(LEVEL_COUNTS.map((name) => [name, 0])) as LevelCounts;
