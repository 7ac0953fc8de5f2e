/*
 * Checks the schedulers from the bare arithmetic up to archiving, with the clock held at one
 * moment so that waiting times come out exact. The first tests cover levels, hours and the wording
 * of times; the later ones build small terms and compare what each skill makes of them. Most of
 * the expected values follow from a highest level of 10 and a first interval of 4 hours.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { Grade } from "@/core/enums/Grade";
import { setLanguage } from "@/core/strings/currentLanguage";
import { FlashcardListeningScheduler } from "./FlashcardListeningScheduler";
import { Scheduler } from "./Scheduler";
import type { ReviewedTerm } from "./SkillScheduler";
import { SpacedRepetitionScheduler } from "./SpacedRepetitionScheduler";
import { SpeakingScheduler } from "./SpeakingScheduler";
import { timeFromNow } from "./timeFromNow";
import { WritingScheduler } from "./WritingScheduler";

const NOW = new Date("2025-03-10T12:00:00.500Z");
const HOUR = 3_600_000;
/**
 * A negative number gives a time ahead of the clock, as one test below needs.
 */
const hoursAgo = (hours: number) => new Date(NOW.getTime() - hours * HOUR);
const MAX = 10;
/**
 * Thresholds of 0 are met by any level from 0 up, so the switch alone keeps these terms from being
 * archived.
 */
const neverArchive = {
  autoArchiveEnabled: false,
  spacedRepetitionLevelThreshold: 0,
  writingLevelThreshold: 0,
};

beforeEach(() => jest.useFakeTimers({ now: NOW }));
// Both the clock and the language would outlast a test, so they are put back after each one.
afterEach(() => {
  jest.useRealTimers();
  setLanguage(DisplayLanguage.EN);
});

const scheduler = new Scheduler();

// Each row holds the results for the grades in order. Level 6 gives 1.5 rounded to 2, then 3, 7, 8
// and 9; level 9 would reach 11 and 12 with the two best grades and is held at 10.
test.each([
  [0, [0, 0, 1, 2, 3]],
  [1, [0, 1, 2, 3, 4]],
  [2, [1, 1, 3, 4, 5]],
  [3, [1, 2, 4, 5, 6]],
  [5, [1, 3, 6, 7, 8]],
  [6, [2, 3, 7, 8, 9]],
  [9, [2, 5, 10, 10, 10]],
  [10, [3, 5, 10, 10, 10]],
])("feedback from poor to superb moves level %i to %j", (level, expected) => {
  // The order of the columns rests on `Grade` listing its values from poor to superb.
  const next = Object.values(Grade).map((grade) => scheduler.calculateNextLevel(level, grade, MAX));
  expect(next).toEqual(expected);
});

test("an unknown feedback and a level below zero are errors", () => {
  expect(() => scheduler.calculateNextLevel(1, "Bad" as Grade, MAX)).toThrow("Missing case for Bad");
  // A quarter of -4 is -1, which is below zero. A smaller slip such as -1 would round to zero with
  // this grade and pass.
  expect(() => scheduler.calculateNextLevel(-4, Grade.POOR, MAX)).toThrow("Level cannot be smaller than 0");
});

test("each level waits twice as long as the one before", () => {
  expect(scheduler.calculateWaitingHoursInRange(24, [0, 3])).toEqual([
    [0, 0],
    [1, 24],
    [2, 48],
    [3, 96],
  ]);
  // An interval may be a fraction of an hour: 0.1 hours are 360,000 milliseconds.
  expect(scheduler.calculateReviewTime(0.1, 1, NOW)).toEqual(new Date(NOW.getTime() + 360_000));
});

// The rows sit at the edges where the wording changes: 89 seconds are still one minute and 90 are
// two, 44 minutes stay minutes and 45 become an hour. Without the suffix the direction is lost as
// well, so 600 days ago reads "2 years".
test.each<[number, string, string, string]>([
  [30, "now", "in a few seconds", "a few seconds"],
  [89, "1m", "in 1m", "1 minute"],
  [90, "2m", "in 2m", "2 minutes"],
  [44 * 60, "44m", "in 44m", "44 minutes"],
  [45 * 60, "1h", "in 1h", "1 hour"],
  [3 * 3600, "3h", "in 3h", "3 hours"],
  [22 * 3600, "1d", "in 1d", "1 day"],
  [25 * 86_400, "25d", "in 25d", "25 days"],
  [40 * 86_400, "1mo", "in 1mo", "1 month"],
  [46 * 86_400, "2mo", "in 2mo", "2 months"],
  [330 * 86_400, "1y", "in 1y", "1 year"],
  [-600 * 86_400, "2y", "2y ago", "2 years"],
])("%i seconds from now", (seconds, short, shortWithSuffix, long) => {
  const date = new Date(NOW.getTime() + seconds * 1000);
  expect([timeFromNow(date, true, true), timeFromNow(date, true), timeFromNow(date, false, true)]).toEqual([
    short,
    shortWithSuffix,
    long,
  ]);
});

test("times are told in the language of the display, also after a short one", () => {
  const date = new Date(NOW.getTime() + 3 * HOUR);
  setLanguage(DisplayLanguage.VI);
  // The short form is asked for first, so that anything it left behind would show in the plain
  // call after it.
  expect([timeFromNow(date, true), timeFromNow(date)]).toEqual(["3 giờ nữa", "3 giờ nữa"]);
  const tomorrow = new Date(NOW.getTime() + 24 * HOUR);
  expect([timeFromNow(tomorrow), timeFromNow(tomorrow, false, true)]).toEqual(["1 ngày nữa", "1 ngày"]);
  setLanguage(DisplayLanguage.ZH);
  expect([timeFromNow(date), timeFromNow(date, true, true)]).toEqual(["3 小时后", "3小时"]);
});

/**
 * Without changes this is a term at level 0 that was never learned and has neither writing nor
 * speaking.
 */
const term = (changes: Partial<ReviewedTerm> = {}): ReviewedTerm => ({
  level: 0,
  lastLearnedAt: null,
  ...changes,
});

// With an interval of 4, level 2 waits 8 hours, so 5 hours after the review 3 are left. A review
// 9600 hours ahead is far beyond the allowed clock difference and makes the term due at once. The
// highest reading level does not help a term that was never written, as writing counts its own
// level.
test.each<[string, SpacedRepetitionScheduler | WritingScheduler | SpeakingScheduler, ReviewedTerm, string]>([
  ["finished, though never reviewed", new SpacedRepetitionScheduler(), term({ level: MAX }), "done"],
  ["never reviewed", new SpacedRepetitionScheduler(), term({ level: 4 }), "now"],
  ["waiting", new SpacedRepetitionScheduler(), term({ level: 2, lastLearnedAt: hoursAgo(5) }), "in 3h"],
  [
    "due this very second",
    new FlashcardListeningScheduler(),
    term({ level: 1, lastLearnedAt: hoursAgo(4) }),
    "now",
  ],
  [
    "reviewed while the clock was ahead",
    new SpacedRepetitionScheduler(),
    term({ level: 1, lastLearnedAt: hoursAgo(-9600) }),
    "now",
  ],
  ["never written", new WritingScheduler(), term({ level: MAX, lastLearnedAt: hoursAgo(0) }), "now"],
  ["written", new WritingScheduler(), term({ writing: { level: 1, lastWrittenAt: hoursAgo(2) } }), "in 2h"],
  ["spoken", new SpeakingScheduler(), term({ speaking: { level: 1, lastSpokenAt: hoursAgo(1) } }), "in 3h"],
])("a term is due: %s", (_, skill, reviewed, expected) => {
  expect(skill.getReviewTimeFromNow(4, reviewed, MAX, true)).toBe(expected);
});

test("feedback tells when the term comes back", () => {
  const spaced = new SpacedRepetitionScheduler();
  const next = (level: number, grade: Grade, keepLevel = false) =>
    spaced.getNextReviewTimeFromNow(term({ level }), {
      initialInterval: 4,
      grade,
      maxLevel: MAX,
      autoArchiveSettings: neverArchive,
      isShortForm: true,
      withoutSuffix: true,
      keepLevel,
    });

  // POOR takes level 1 to 0, which waits for nothing. GOOD takes it to 2, which waits 8 hours.
  // SUPERB lifts level 9 to the highest one, so the term is done. With the level kept, SUPERB
  // changes nothing and level 1 waits its 4 hours.
  expect([
    next(1, Grade.POOR),
    next(1, Grade.GOOD),
    next(MAX - 1, Grade.SUPERB),
    next(1, Grade.SUPERB, true),
  ]).toEqual(["now", "8h", "done", "4h"]);
  expect(spaced.getNetLevelChange(term({ level: 3 }), Grade.POOR, MAX, true)).toBe(0);
  expect(new FlashcardListeningScheduler().getNetLevelChange(term({ level: 3 }), Grade.GOOD, MAX)).toBe(0);
  // Writing starts from 0 here, since the term has no writing record; its own level of 5 plays no
  // part.
  expect(new WritingScheduler().getNextLevel(term({ level: 5 }), Grade.GOOD, MAX)).toBe(1);
});

test("a term is archived once both its reading and its writing have reached the thresholds", () => {
  const settings = { autoArchiveEnabled: true, spacedRepetitionLevelThreshold: 5, writingLevelThreshold: 3 };
  const writing = { level: 3, lastWrittenAt: null };
  const speaking = { level: 9, lastSpokenAt: null };
  const isArchived = (
    skill: SpacedRepetitionScheduler | WritingScheduler | SpeakingScheduler,
    reviewed: ReviewedTerm,
  ) => skill.willBeArchived(reviewed, Grade.GOOD, MAX, settings);

  // GOOD adds one level before the thresholds are compared: 4 becomes 5 and is enough, while 3
  // becomes 4 and is not.
  expect(isArchived(new SpacedRepetitionScheduler(), term({ level: 4, writing }))).toBe(true);
  expect(isArchived(new SpacedRepetitionScheduler(), term({ level: 3, writing }))).toBe(false);
  // Without a writing record the writing level counts as 0, however high the reading level is.
  expect(isArchived(new SpacedRepetitionScheduler(), term({ level: 9 }))).toBe(false);
  // Listening leaves the level at 4, so the threshold of 5 is not reached.
  expect(isArchived(new FlashcardListeningScheduler(), term({ level: 4, writing }))).toBe(false);
  // Here the grade lifts writing from 2 to 3, and the reading level of 5 is taken as stored.
  expect(isArchived(new WritingScheduler(), term({ level: 5, writing: { ...writing, level: 2 } }))).toBe(
    true,
  );
  // A speaking level of 9 does not stand in for the missing writing.
  expect(isArchived(new SpeakingScheduler(), term({ level: 5, speaking }))).toBe(false);
  // Level 5 is well below the highest and would wait 64 hours; the term is done because it will be
  // archived.
  expect(
    new SpacedRepetitionScheduler().getNextReviewTimeFromNow(term({ level: 4, writing }), {
      initialInterval: 4,
      grade: Grade.GOOD,
      maxLevel: MAX,
      autoArchiveSettings: settings,
    }),
  ).toBe("done");
  expect(
    new SpacedRepetitionScheduler().willBeArchived(term({ level: 4, writing }), Grade.GOOD, MAX, {
      ...settings,
      autoArchiveEnabled: false,
    }),
  ).toBe(false);
});
