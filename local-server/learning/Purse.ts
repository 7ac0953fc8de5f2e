/*
 * Keeps a learner's coins as a ledger: each payment or purchase is a row, and the balance is the
 * sum of their points. Rewards, check-ins and purchases all write through #pay, where the unique
 * key of account, activity and reference makes a repeated payment bring 0. What counts as today
 * comes from the LearningBook handed in, so coins and streaks share the learner's midnight.
 * Whether a goal or a level was earned is for the caller to check first.
 */
import { randomUUID } from "node:crypto";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import type { Account } from "../account/Accounts";
import { ServerError } from "../http/ServerError";
import type { ServerContext } from "../ServerContext";
import type { LearningBook } from "./LearningBook";

// The reference says what was paid for, so that nothing is paid twice: a day, a level, or nothing at all.
export const purseTables = `
  CREATE TABLE IF NOT EXISTS coinTransaction (
    id INTEGER PRIMARY KEY,
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    activity TEXT NOT NULL,
    reference TEXT NOT NULL,
    point INTEGER NOT NULL,
    createdAt TEXT NOT NULL,
    UNIQUE (accountId, activity, reference)
  );
`;

/**
 * The keys double as the list of activities that coin/add accepts, so a new entry here can be
 * claimed by a client at once. Level-ups, check-ins and freezes stay out, as they go through
 * methods with rules of their own.
 */
const coinsByActivity = {
  [CoinActivity.FIRST_SIGN_IN]: 50,
  [CoinActivity.FILL_UP_PROFILE]: 50,
  [CoinActivity.RATE_APP]: 30,
  [CoinActivity.GET_STREAK]: 10,
  [CoinActivity.VIEW_ADS]: 5,
  [CoinActivity.DAILY_LOGIN_GIFT]: 5,
};
export type PaidActivity = keyof typeof coinsByActivity;
export const paidActivities = Object.keys(coinsByActivity) as PaidActivity[];

/**
 * These are paid under one fixed reference, so RATE_APP brings its 30 coins once per account,
 * while VIEW_ADS is filed under the day and brings 5 again tomorrow.
 */
const onceEver: PaidActivity[] = [
  CoinActivity.FIRST_SIGN_IN,
  CoinActivity.FILL_UP_PROFILE,
  CoinActivity.RATE_APP,
];
const coinsByLevel = 20;
/** What each day of the check-in cycle brings. A missed day begins a new cycle. */
export const checkInCoins = [5, 5, 10, 10, 15, 15, 20, 20, 30, 50];
export const freezePrice = 100;

export interface Transaction {
  activity: string;
  point: number;
  created_at: string;
}

/** One learner's coins. */
export class Purse {
  readonly #context: ServerContext;
  readonly #accountId: string;
  readonly #book: LearningBook;

  constructor(context: ServerContext, account: Account, book: LearningBook) {
    this.#context = context;
    this.#accountId = account.id;
    this.#book = book;
  }

  get coin(): number {
    const row = this.#context.database.get<{ coin: number }>(
      "SELECT coalesce(sum(point), 0) AS coin FROM coinTransaction WHERE accountId = ?",
      this.#accountId,
    );
    return row?.coin ?? 0;
  }

  getTransactions(): Transaction[] {
    return this.#context.database.all<Transaction>(
      `SELECT activity, point, createdAt AS created_at FROM coinTransaction
      WHERE accountId = ? ORDER BY id DESC LIMIT 100`,
      this.#accountId,
    );
  }

  /** The coins paid: none for what has been paid before. */
  reward(activity: PaidActivity): number {
    return this.#pay(
      activity,
      onceEver.includes(activity) ? "" : this.#book.today,
      coinsByActivity[activity],
    );
  }

  /**
   * Filed under the goal's own day and not under today, so a late claim neither uses up today's
   * reward nor pays the same day twice.
   */
  rewardGoal(dayNum: string): number {
    return this.#pay(CoinActivity.GET_STREAK, dayNum, coinsByActivity[CoinActivity.GET_STREAK]);
  }

  rewardLevel(level: number): number {
    return this.#pay(CoinActivity.LEVEL_UP, String(level), coinsByLevel);
  }

  /** Today's place in the cycle, and whether it has been paid. */
  getCheckIn(): { checkedIn: boolean; currentDay: number } {
    const rows = this.#context.database.all<{ reference: string }>(
      "SELECT reference FROM coinTransaction WHERE accountId = ? AND activity = 'check_in'",
      this.#accountId,
    );
    const days = new Set(rows.map(({ reference }) => reference));
    const { today } = this.#book;
    let before = 0;
    let day = getIdByLeftDay(today, -1);
    // Walks back from yesterday until a day was neither paid nor short. A short day bridges the
    // gap without counting: paid on 1 June, short on 2 June, asked on 3 June gives before = 1.
    // Today is left out, so the place is the same before and after paying, and after ten paid days
    // 10 % 10 starts again at 0.
    for (; days.has(day) || this.#book.hasSkipped(day); day = getIdByLeftDay(day, -1))
      before += Number(days.has(day));
    return { checkedIn: days.has(today), currentDay: before % checkInCoins.length };
  }

  checkIn(): number {
    return this.#pay("check_in", this.#book.today, checkInCoins[this.getCheckIn().currentDay] ?? 0);
  }

  /** Undefined for a purchase that has been paid: the caller did not get the answer. */
  payFreeze(purchaseId: string = randomUUID()): Transaction | undefined {
    // Looked up before the balance: with 120 coins the first call leaves 20, and a repeat with the
    // same id must end quietly here instead of failing for lack of coins.
    const isPaid = this.#context.database.get(
      "SELECT 1 FROM coinTransaction WHERE accountId = ? AND activity = 'buy_freeze' AND reference = ?",
      this.#accountId,
      purchaseId,
    );
    if (isPaid) return undefined;
    if (this.coin < freezePrice)
      throw new ServerError("COIN__NOT_ENOUGH", `A freeze costs ${freezePrice} coins`);
    this.#pay("buy_freeze", purchaseId, -freezePrice);
    return this.getTransactions()[0];
  }

  /**
   * The insert and the check for an earlier payment are one statement: a row that breaks the
   * unique key is ignored, RETURNING then yields nothing, and the result is 0.
   */
  #pay(activity: string, reference: string, point: number): number {
    const paid = this.#context.database.get(
      `INSERT OR IGNORE INTO coinTransaction (accountId, activity, reference, point, createdAt)
      VALUES (?, ?, ?, ?, ?) RETURNING id`,
      this.#accountId,
      activity,
      reference,
      point,
      new Date(this.#context.now()).toISOString(),
    );
    return paid ? point : 0;
  }
}
