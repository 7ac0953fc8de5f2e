import { sql } from "kysely";

const SKILL_LEVELS = { sr: "level", wr: "writingLevel", sk: "speakingLevel" } as const;
const LEVEL_RANGES = {
  "0": [0, 0],
  "1To3": [1, 3],
  "4To6": [4, 6],
  "7To8": [7, 8],
  "9To10": [9, 10],
} as const;

type Skill = keyof typeof SKILL_LEVELS;
type LevelCounts = Record<`${Skill}Level${keyof typeof LEVEL_RANGES}Count`, number>;

/** How many terms of a group stand at which level in each skill. */
export const LEVEL_COUNTS = Object.entries(SKILL_LEVELS).flatMap(([skill, column]) =>
  Object.entries(LEVEL_RANGES).map(([range, [first, last]]) =>
    sql<number>`count(*) FILTER (WHERE ${sql.ref(column)} BETWEEN ${first} AND ${last})`.as(
      `${skill}Level${range}Count` as keyof LevelCounts,
    ),
  ),
);
export const NO_LEVELS = Object.fromEntries(
  LEVEL_COUNTS.map(({ alias }) => [alias, 0]),
) as unknown as LevelCounts;
