/**
 * Computes the experience curve of levels 1 to 60 and answers lookups on it by level, experience
 * and badge. The curve is built on the first lookup and then kept in the module, so callers share
 * the same level objects, and changing one would change it for everybody.
 */
export interface ExperienceLevel {
  id: number;
  /** Experience needed to pass the level. */
  gainExp: number;
  /** Experience at which the level begins. */
  totalExp: number;
  /**
   * Levels 1 to 4 have badge 1, 5 to 9 badge 2, and 60 alone has badge 13.
   */
  levelBadge: number;
}

export const levelMax = 60;
const LEVELS_PER_BADGE = 5;
const FIRST_GAIN = 5000;
const GROWTH = 1.12;
const GAIN_STEP = 250;

let curve: readonly ExperienceLevel[] | undefined;

function getCurve(): readonly ExperienceLevel[] {
  if (curve) return curve;
  const levels: ExperienceLevel[] = [];
  let gainExp = FIRST_GAIN;
  let totalExp = 0;
  for (let id = 1; id <= levelMax; id++) {
    levels.push({ id, gainExp, totalExp, levelBadge: Math.floor(id / LEVELS_PER_BADGE) + 1 });
    totalExp += gainExp;
    // Rounded to whole steps of 250: 5000 grows to 5600, or 22.4 steps, so level 2 needs 5500.
    gainExp = GAIN_STEP * Math.round((gainExp * GROWTH) / GAIN_STEP);
  }
  curve = levels;
  return curve;
}

const clampLevel = (level: number): number => Math.min(Math.max(level, 1), levelMax);

let byId: Readonly<Record<number, ExperienceLevel>> | undefined;

export function levelsExp(): Readonly<Record<number, ExperienceLevel>> {
  byId ??= Object.fromEntries(getCurve().map((level) => [level.id, level]));
  return byId;
}

/**
 * An id outside 1 to 60 gives level 1, even one above the top.
 */
export const getLevelById = (id: number): ExperienceLevel =>
  getCurve()[id - 1] ?? (getCurve()[0] as ExperienceLevel);

export const getLevelByExp = (exp: number): ExperienceLevel =>
  getCurve().findLast((level) => level.totalExp <= exp) ?? getLevelById(1);

/**
 * The level is clamped first, so 61 counts as 60, and `extra` is capped at that level's gain.
 */
export function getExpByLevel(level = 1, extra = 0): number {
  const { totalExp, gainExp } = getLevelById(clampLevel(level));
  return totalExp + Math.min(extra, gainExp);
}

/** The last level before the badge changes. */
export const isMaxLevelBadge = (level: number): boolean => level % LEVELS_PER_BADGE === LEVELS_PER_BADGE - 1;

export const getLevelsByBadge = (badge: number): ExperienceLevel[] =>
  getCurve().filter((level) => level.levelBadge === badge);

/** Experience at which the badge's first level begins. */
export const getMaxExpByLevelBadge = (badge: number): number =>
  getExpByLevel(Math.min(LEVELS_PER_BADGE * (badge - 1), levelMax));
