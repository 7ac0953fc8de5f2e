import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { isPlausible } from "@/gamification/learning/getAllowedPoint";
import { continueTime, writeTime } from "@/state/learning-info/learnerTime";
import type { Account } from "../account/Accounts";
import type { ServerContext } from "../ServerContext";
import { createDay, type Day, getStreakAfter, isKept, isReached, mergeDay, type SentDay } from "./Day";

const acceptedDays = 7;

export const learningTables = `
  CREATE TABLE IF NOT EXISTS learningDay (
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    dayNum TEXT NOT NULL,
    document TEXT NOT NULL,
    PRIMARY KEY (accountId, dayNum)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS learner (
    accountId TEXT PRIMARY KEY REFERENCES account (id) ON DELETE CASCADE,
    frozenGem INTEGER NOT NULL DEFAULT 0,
    freezeGift INTEGER NOT NULL DEFAULT 0,
    settledDay TEXT NOT NULL,
    statistics TEXT NOT NULL DEFAULT '{}'
  );
  CREATE TABLE IF NOT EXISTS learnerTime (
    accountId TEXT PRIMARY KEY REFERENCES account (id) ON DELETE CASCADE,
    time TEXT NOT NULL
  ) WITHOUT ROWID;
`;

interface Learner {
  frozenGem: number;
  freezeGift: number;
  /** The days before this one have had their freezes. */
  settledDay: string;
  statistics: string;
}

export interface Statistics {
  totalLesson: number;
  wordMaster: number;
  totalWord: number;
  lessonMaster: number;
}

interface StudyTime {
  input: number;
  speak: number;
  writing: number;
}

export type Refusal = "time_invalid" | "max_point_get" | "record_invalid";

/** One learner's days, streak and streak freezes. */
export class LearningBook {
  readonly #context: ServerContext;
  readonly #accountId: string;
  /** "2025-01-31 15:05:00+07:00" in the learner's zone, whose midnight begins their days. */
  readonly timeServer: string;

  /** @param utcOffset how many minutes the learner's clock lies ahead. Earlier apps don't tell: they count in UTC */
  constructor(context: ServerContext, account: Account, utcOffset?: number) {
    this.#context = context;
    this.#accountId = account.id;
    this.timeServer = utcOffset === undefined ? writeTime(context.now()) : this.#moveOn(utcOffset);
    context.database.run(
      "INSERT OR IGNORE INTO learner (accountId, settledDay) VALUES (?, ?)",
      account.id,
      this.today,
    );
  }

  get today(): string {
    return this.timeServer.slice(0, 10);
  }

  get learner(): Learner {
    const { database } = this.#context;
    return database.get<Learner>("SELECT * FROM learner WHERE accountId = ?", this.#accountId) as Learner;
  }

  /** Today as the learner finds it, before or after the first activity. */
  getToday(): Day {
    return this.#getDay(this.today) ?? this.#createDay(this.today);
  }

  /** Whether the learner missed a day that was too short to be counted. */
  hasSkipped(dayNum: string): boolean {
    return this.#getDay(dayNum)?.isShort === true;
  }

  hasReachedGoal(dayNum: string): boolean {
    const day = this.#getDay(dayNum);
    return day !== undefined && isReached(day);
  }

  /** Newest first. */
  getDays(): Day[] {
    return this.#context.database
      .all<{ document: string }>(
        "SELECT document FROM learningDay WHERE accountId = ? ORDER BY dayNum DESC",
        this.#accountId,
      )
      .map(({ document }) => JSON.parse(document));
  }

  setStatistics(statistics: Statistics): void {
    this.#context.database.run(
      "UPDATE learner SET statistics = ? WHERE accountId = ?",
      JSON.stringify(statistics),
      this.#accountId,
    );
  }

  /** The study time of all days but one. */
  getStudyTime(exceptDay = ""): StudyTime {
    return this.#context.database.get<StudyTime>(
      `SELECT
        coalesce(sum(document ->> 'inputLearningTime'), 0) AS input,
        coalesce(sum(document ->> 'speakLearningTime'), 0) AS speak,
        coalesce(sum(document ->> 'writingLearningTime'), 0) AS writing
      FROM learningDay WHERE accountId = ? AND dayNum <> ?`,
      this.#accountId,
      exceptDay,
    ) as StudyTime;
  }

  /** The day as it stands afterwards, and why the sent one was refused, if it was. */
  update(sent: SentDay): { record: Day; refusal?: Refusal } {
    const { dayNum } = sent;
    const stored = this.#getDay(dayNum) ?? this.#createDay(dayNum);
    const refusal = this.#findRefusal(sent, stored);
    if (refusal) return { record: stored, refusal };

    const record = mergeDay(stored, sent);
    if (record.isFrozen && isReached(record)) {
      // The day was learned after all, on a phone without a connection.
      record.isFrozen = false;
      this.addFreezes(1);
    }
    return { record: this.#store(record) };
  }

  addFreezes(count: number): void {
    this.#context.database.run(
      "UPDATE learner SET frozenGem = frozenGem + ? WHERE accountId = ?",
      count,
      this.#accountId,
    );
  }

  /** Every learner gets one freeze for nothing, once. */
  takeFreeGift(): void {
    this.#context.database.run(
      "UPDATE learner SET frozenGem = frozenGem + 1, freezeGift = 1 WHERE accountId = ? AND freezeGift = 0",
      this.#accountId,
    );
  }

  /**
   * Each missed day that follows a kept one takes a freeze, as long as there are any.
   * @param shortDays had less than 24 hours, by the learner's clock: missing one costs nothing
   */
  freezeMissedDays(shortDays: readonly string[] = []): void {
    const { today } = this;
    const { settledDay } = this.learner;
    let { frozenGem } = this.learner;
    const firstAccepted = getIdByLeftDay(today, -acceptedDays);
    const short = shortDays.filter((day) => day >= firstAccepted);
    let [dayNum = today] = [settledDay, ...short].sort();
    for (; dayNum < today; dayNum = getIdByLeftDay(dayNum, 1)) {
      const before = this.#getDay(getIdByLeftDay(dayNum, -1));
      const day = this.#getDay(dayNum) ?? createDay(dayNum, before);
      if (!before || !isKept(before) || isKept(day)) continue;
      if (short.includes(dayNum)) this.#store({ ...day, isShort: true });
      else if (dayNum >= settledDay && frozenGem > 0) {
        this.#store({ ...day, isFrozen: true });
        this.addFreezes(-1);
        frozenGem -= 1;
      }
    }
    this.#context.database.run(
      "UPDATE learner SET settledDay = ? WHERE accountId = ?",
      today,
      this.#accountId,
    );
  }

  #moveOn(utcOffset: number): string {
    const { database, now } = this.#context;
    const last = database.get<{ time: string }>(
      "SELECT time FROM learnerTime WHERE accountId = ?",
      this.#accountId,
    );
    const time = continueTime(last?.time ?? "", now(), utcOffset);
    database.run("INSERT OR REPLACE INTO learnerTime (accountId, time) VALUES (?, ?)", this.#accountId, time);
    return time;
  }

  #findRefusal(sent: SentDay, stored: Day): Refusal | undefined {
    const isOnTime = sent.dayNum <= this.today && sent.dayNum >= getIdByLeftDay(this.today, -acceptedDays);
    if (!isOnTime) return "time_invalid";
    if (!isPlausible(sent)) return "max_point_get";
    return stored.point > (sent.point ?? 0) ? "record_invalid" : undefined;
  }

  #getDay(dayNum: string): Day | undefined {
    return this.#read("dayNum = ?", dayNum);
  }

  #createDay(dayNum: string): Day {
    return createDay(dayNum, this.#read("dayNum < ? ORDER BY dayNum DESC LIMIT 1", dayNum));
  }

  #read(condition: string, dayNum: string): Day | undefined {
    const row = this.#context.database.get<{ document: string }>(
      `SELECT document FROM learningDay WHERE accountId = ? AND ${condition}`,
      this.#accountId,
      dayNum,
    );
    return row && JSON.parse(row.document);
  }

  /** The streak goes on from the day before, also over a frozen one, and into the days after. */
  #store(day: Day): Day {
    const before = this.#getDay(getIdByLeftDay(day.dayNum, -1));
    const curStreak = Math.max(day.curStreak, getStreakAfter(before) + Number(isReached(day)));
    const stored = { ...day, curStreak, lStreak: Math.max(day.lStreak, before?.lStreak ?? 0, curStreak) };
    this.#context.database.run(
      "INSERT OR REPLACE INTO learningDay (accountId, dayNum, document) VALUES (?, ?, ?)",
      this.#accountId,
      day.dayNum,
      JSON.stringify(stored),
    );
    const after = this.#getDay(getIdByLeftDay(day.dayNum, 1));
    if (after) this.#store(after);
    return stored;
  }
}
