/*
 * Pins down the numbers and names that the lookup tables give: experience to level and badge,
 * points to goal, and stored English names to the language on display. Most cases sit on a
 * boundary or outside the valid range, where the lookups fall back to a value. The last group
 * switches the language that the whole module graph shares, and so has to put it back.
 */
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { setLanguage } from "../strings/currentLanguage";
import { getStrings } from "../strings/getStrings";
import { loadStrings } from "../strings/strings";
import { badges, getBadgeByExp, getBadgeById } from "./badges";
import { favorite, getImageFavorite } from "./favorite";
import { DEFAULT_GOAL_POINT, getGoalBonus, getGoalByPoint } from "./goals";
import {
  getExpByLevel,
  getLevelByExp,
  getLevelById,
  getMaxExpByLevelBadge,
  isMaxLevelBadge,
} from "./levelsExp";
import { translateTopic } from "./translateTopic";

test("the experience curve keeps the totals that learners already have", () => {
  // Each row holds the level, its gain and its starting total. The totals add up all earlier
  // gains, so a change to the growth or the rounding shows in the later rows.
  const telling = [
    [2, 5500, 5000],
    [3, 6250, 10_500],
    [10, 13_750, 73_250],
    [30, 132_250, 1_060_000],
    [60, 3_960_000, 32_959_000],
  ] as const;
  for (const [id, gainExp, totalExp] of telling)
    expect(getLevelById(id)).toMatchObject({ gainExp, totalExp });
});

// Level 60 starts at 32,959,000 and gains 3,960,000, so 36,918,999 is its last point; beyond that
// the level stays 60.
test.each([
  [-1, 1, "Meteorite"],
  [4999, 1, "Meteorite"],
  [5000, 2, "Meteorite"],
  [23_750, 5, "Pluto"],
  [36_918_999, 60, "BlackHole"],
  [99_000_000, 60, "BlackHole"],
])("%d points of experience stand for level %d, badge %s", (exp, level, badge) => {
  expect(getLevelByExp(exp).id).toBe(level);
  expect(getBadgeByExp(exp).name).toBe(badge);
});

test("levels and badges out of range are clamped, not undefined", () => {
  expect(getExpByLevel(0, 10)).toBe(10);
  // The surplus is cut to level 2's gain: 5000 + 5500, which is where level 3 begins.
  expect(getExpByLevel(2, 999_999)).toBe(10_500);
  // Badge 1 asks for level 0, which is clamped to 1; badge 20 asks for 95, which is cut to 60.
  expect([1, 2, 13, 20].map(getMaxExpByLevelBadge)).toEqual([0, 23_750, 32_959_000, 32_959_000]);
  expect([4, 59, 60].map(isMaxLevelBadge)).toEqual([true, true, false]);
  expect(getBadgeById(99)).toBe(badges[1]);
  expect(getImageFavorite("unknown")).toBe("businessFinance");
});

test("a day's points reach the highest goal they pay for", () => {
  // 1500 itself already reaches the first goal, whose id is 0, so a missing goal must be told from
  // a falsy id.
  expect([0, 1499, 1500, 3000, 9999].map((point) => getGoalByPoint(point)?._id)).toEqual([
    undefined,
    undefined,
    0,
    1,
    2,
  ]);
});

test("one round of everything reaches the smallest goal, whatever the score", () => {
  const points = getGoalBonus(0).reduce((total, { pointBonus }) => total + pointBonus, 0);
  expect(points).toBeGreaterThanOrEqual(DEFAULT_GOAL_POINT);
});

describe("names that are stored in English", () => {
  const topics = favorite.map(({ name }) => name);
  // Without this, a test that runs after the Chinese one would still read Chinese.
  afterEach(() => setLanguage(DisplayLanguage.EN));

  test("read the same in English", () => {
    expect(topics.map(translateTopic)).toEqual(topics);
  });

  test("are shown in the language of the app, unless only the server knows them", async () => {
    await loadStrings(DisplayLanguage.ZH);
    setLanguage(DisplayLanguage.ZH);
    const shown = [
      ...[...topics, "Everyday life"].map(translateTopic),
      ...badges.map(({ name }) => getStrings(name)),
    ];
    // A Latin letter betrays a name left in English; comparing with an empty list makes a failure
    // print those names.
    expect(shown.filter((name) => /[a-z]/i.test(name))).toEqual([]);
    // No key exists for this topic, so the name comes back unchanged.
    expect(translateTopic("Gardening")).toBe("Gardening");
  });
});
