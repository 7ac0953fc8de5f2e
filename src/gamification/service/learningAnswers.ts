/*
 * Describes the answers of the learning service as resolvers, one rule for each field, and derives
 * the TypeScript types from the same classes, so a changed rule changes the type with it. The body
 * that `LearningService.request` returns is unknown until such a resolver has gone over it. The
 * record of a day is shared by the full learning info and by the answer to an update.
 */
import { type Resolved, resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, boolean, list, number, record, text } from "@/core/validator/rules";

// What the learning service answers. Records of days keep the keys that are not named here.

class DailyInfoResolver extends resolverOf({
  dayNum: text,
  goalPoint: number.optional(),
  point: number.optional(),
  totalPoint: number.optional(),
  curStreak: number.optional(),
  lStreak: number.optional(),
}) {}

export class LearningInfoResolver extends resolverOf({
  timeServer: text,
  day: text,
  goal: number,
  curStreak: number,
  lStreak: number,
  totalPoint: number,
  totalAddWords: number,
  totalMasters: number,
  totalLesson: number,
  lessonMaster: number,
  totalLearningTime: number,
  frozenGem: number,
  freezeGift: boolean,
  checkedIn: boolean.optional(),
  dailyInfos: list(record(DailyInfoResolver)),
}) {}

/**
 * Each part may be absent, so an answer with nothing but `error` and `errorMessage` fits as well
 * as one with a day's record. Whoever reads it has to check for each part first.
 */
export class UpdateLearningResolver extends resolverOf({
  record: record(DailyInfoResolver).optional(),
  timeServer: text.optional(),
  userStats: record({
    input: number.optional(),
    speak: number.optional(),
    writing: number.optional(),
  }).optional(),
  error: boolean.optional(),
  errorMessage: anyText.optional(),
}) {}

export class FreeGiftResolver extends resolverOf({
  userStats: record({ frozenGem: number.optional(), freezeGift: boolean.optional() }).optional(),
  timeServer: text.optional(),
  error: boolean.optional(),
}) {}

/**
 * `freezePrice` becomes the price in the coin store. Where it is absent, the price there stays
 * undefined and counts as unknown, not as 0.
 */
export class CoinHistoryResolver extends resolverOf({
  coin: number,
  checkedIn: boolean,
  currentDay: number,
  serverDate: text,
  transactions: list(record({ activity: text, point: number, created_at: text })),
  /** What each day of the cycle brings, and what a streak freeze costs, where the service tells. */
  checkInCoins: list(number).optional(),
  freezePrice: number.optional(),
}) {}

export class CoinAnswerResolver extends resolverOf({ coin: number, point: number.optional() }) {}

export class CheckInResolver extends resolverOf({
  coin: number,
  checkedIn: boolean,
  point: number.optional(),
  currentDay: number,
}) {}

/**
 * `currentGem` is kept as the learner's `frozenGem` after a purchase, so it has to be the new
 * total and not the number bought.
 */
export class BuyFreezeResolver extends resolverOf({ coin: number, currentGem: number }) {}

/**
 * `checkedIn` is taken out of the type, though the resolver knows it, so typed code can't read it
 * from the learning info.
 */
export type LearningInfoAnswer = Omit<Resolved<LearningInfoResolver>, "checkedIn">;
export type UpdateLearningAnswer = Resolved<UpdateLearningResolver>;
export type FreeGiftAnswer = Resolved<FreeGiftResolver>;
export type CoinHistory = Resolved<CoinHistoryResolver>;
export type CoinAnswer = Resolved<CoinAnswerResolver>;
export type CheckInAnswer = Resolved<CheckInResolver>;
export type BuyFreezeAnswer = Resolved<BuyFreezeResolver>;
