import { z } from "zod";
import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { boolean, integer, number, pattern } from "@/core/validator/rules";

const noCounts = {
  goalPoint: 0,
  point: 0,
  totalPoint: 0,
  totalLearningTime: 0,
  curStreak: 0,
  lStreak: 0,
  inputLearningTime: 0,
  speakLearningTime: 0,
  writingLearningTime: 0,
  numWords: 0,
  dWords: 0,
  numVideos: 0,
  numGames: 0,
  numLessions: 0,
  numReaders: 0,
};

const noFlags = {
  isBonusVideo: false,
  isBonusGame: false,
  isBonusWord: false,
  isBonusLession: false,
  isBonusReader: false,
  isFrozen: false,
  isShort: false,
};

/** What a learner did on one day. Keys that the server does not know are kept as they came. */
export type Day = { dayNum: string } & typeof noCounts & typeof noFlags & Record<string, unknown>;

const optional = <Fields extends object, Rule extends z.ZodType>(fields: Fields, rule: Rule) =>
  Object.fromEntries(Object.keys(fields).map((name) => [name, rule.optional()])) as Record<
    keyof Fields,
    z.ZodOptional<Rule>
  >;

export const dayNumber = pattern(/^\d{4}-\d\d-\d\d$/).refine(
  (day) => getIdByLeftDay(day, 0) === day,
  "is no day",
);

/** "2025-01-31,2025-02-01" */
export const joinedDays = z
  .string()
  .default("")
  .transform((days) => days.split(",").filter(Boolean))
  .pipe(z.array(dayNumber));

export const sentDay = z.looseObject({
  dayNum: dayNumber,
  ...optional(noCounts, number),
  ...optional(noFlags, boolean),
});
export type SentDay = z.infer<typeof sentDay>;

const mostMinutes = 14 * 60;

/** What every question about a learner's days tells. */
export const dayQuery = z.object({
  utcOffset: integer.refine((minutes) => Math.abs(minutes) <= mostMinutes, "is no time zone").optional(),
});

/** A day without any activity, which goes on with the totals of the last one that had some. */
export function createDay(dayNum: string, last: Day | undefined): Day {
  const { goalPoint = DEFAULT_GOAL_POINT, totalPoint = 0, totalLearningTime = 0, lStreak = 0 } = last ?? {};
  const curStreak = last?.dayNum === getIdByLeftDay(dayNum, -1) ? getStreakAfter(last) : 0;
  const totals = { goalPoint, totalPoint, totalLearningTime, curStreak, lStreak };
  return { dayNum, ...noCounts, ...noFlags, ...totals };
}

/** Counters only ever grow during a day, so a device that knows less takes nothing back. */
export function mergeDay(stored: Day, sent: SentDay): Day {
  const merged: Day = { ...stored, ...sent } as Day;
  for (const [name, value] of Object.entries(stored)) {
    const other = merged[name];
    if (typeof value === "number" && typeof other === "number") merged[name] = Math.max(value, other);
    if (value === true) merged[name] = true;
  }
  // A goal that has been reached stays the day's, whatever another device has chosen.
  return { ...merged, goalPoint: (!isReached(stored) && sent.goalPoint) || stored.goalPoint };
}

export const isReached = ({ point, goalPoint }: Day): boolean => point >= goalPoint;

/** Whether the streak goes on after the day. */
export const isKept = (day: Day): boolean => day.isFrozen || day.isShort || isReached(day);

export const getStreakAfter = (day: Day | undefined): number => (day && isKept(day) ? day.curStreak : 0);
