import { type SqlBool, sql } from "kysely";
import type { DatabaseHandle } from "@/platform/database/types";
import { run } from "../queries/query";
import { PER_BOOK, selectTerms, type TermFilter, type TermPage, type TermQuery } from "../queries/terms";
import { getNow } from "../rows/getNow";
import { CLOCK_DIFFERENCE, type SkillScheduler } from "../schedulers/SkillScheduler";
import type { VocabularyModel } from "./VocabularyModel";

const HOUR = 60 * 60;

/** When the terms of a skill come back: the hours that level 1 waits, and the level that is never due again. */
export interface ReviewTiming {
  initialInterval: number;
  maxLevel: number;
}

/** Where the overview of terms keeps a skill. */
interface SkillColumns {
  level: "level" | "writingLevel" | "speakingLevel";
  lastDoneAt: "lastLearnedAt" | "lastWrittenAt" | "lastSpokenAt";
  disabled?: "writingDisabled" | "speakingDisabled";
}

/**
 * The reviews of one skill. A term is new until it has been practised, and due when the waiting time of its level
 * has run out. Where the learner has switched the skill off, it is neither.
 */
export abstract class ReviewModel {
  constructor(
    protected readonly vocabularyModel: VocabularyModel,
    private readonly scheduler: SkillScheduler,
    private readonly columns: SkillColumns,
  ) {}

  selectNew(filter: TermFilter): TermQuery {
    return this.selectEnabled(filter).where(this.columns.lastDoneAt, "is", null);
  }

  selectDue(filter: TermFilter, timing: ReviewTiming): TermQuery {
    return this.addDueCondition(this.selectEnabled(filter), timing);
  }

  async getNewVocabularyList(database: DatabaseHandle, filter: TermFilter, page: TermPage) {
    return { vocabularyList: await this.vocabularyModel.getPage(database, this.selectNew(filter), page) };
  }

  async getDueVocabularyList(
    database: DatabaseHandle,
    filter: TermFilter,
    timing: ReviewTiming,
    page: TermPage,
  ) {
    const due = this.selectDue(filter, timing);
    return { vocabularyList: await this.vocabularyModel.getPage(database, due, page) };
  }

  getNewCount(database: DatabaseHandle, filter: TermFilter): Promise<number> {
    return this.vocabularyModel.getCount(database, this.selectNew(filter));
  }

  getDueCount(database: DatabaseHandle, filter: TermFilter, timing: ReviewTiming): Promise<number> {
    return this.vocabularyModel.getCount(database, this.selectDue(filter, timing));
  }

  /** For counting several things in one pass. Terms at the highest level have no time at which they are due. */
  getConditions(timing: ReviewTiming, now: number) {
    const lastDoneAt = sql.ref(this.columns.lastDoneAt);
    const isOn = this.columns.disabled ? sql`${sql.ref(this.columns.disabled)} = 0` : sql`TRUE`;
    const dueAt = this.getDueAt(timing);
    return {
      dueAt,
      isNew: sql<SqlBool>`${lastDoneAt} IS NULL AND ${isOn}`,
      isDue: sql<SqlBool>`${lastDoneAt} IS NOT NULL AND ${dueAt} <= ${now} AND ${isOn}`,
      isWaiting: sql<SqlBool>`${lastDoneAt} IS NOT NULL AND ${dueAt} > ${now}`,
    };
  }

  /** The preferred word book if it has new terms, else the one with the most of them; empty if there are none. */
  async getLongestNewCount(
    database: DatabaseHandle,
    setId: string,
    preferredCategoryName = "",
  ): Promise<string> {
    return choose(await countPerCategory(database, this.selectNew({ setId })), preferredCategoryName);
  }

  /**
   * The word book to review first. New terms come before due ones, except that a preferred book with due terms comes
   * before another book with new ones.
   */
  async getLongestDueCount(
    database: DatabaseHandle,
    setId: string,
    timing: ReviewTiming,
    preferredCategoryName = "",
  ): Promise<string> {
    const withNew = await this.getLongestNewCount(database, setId, preferredCategoryName);
    if (withNew && (!preferredCategoryName || withNew === preferredCategoryName)) return withNew;
    const due = await countPerCategory(database, this.selectDue({ setId }, timing));
    return choose(due, preferredCategoryName);
  }

  protected addDueCondition(query: TermQuery, timing: ReviewTiming): TermQuery {
    // A term that is due "now" is so within the second in which it was stored.
    return query.where(this.getDueAt(timing), "<=", getNow());
  }

  private getDueAt({ initialInterval, maxLevel }: ReviewTiming) {
    if (maxLevel <= 0) return sql<number>`NULL`;
    const waits = this.scheduler
      .calculateWaitingHoursInRange(initialInterval, [0, maxLevel - 1])
      .map(([level, hours]) => sql`WHEN ${level} THEN ${Math.ceil(hours * HOUR)}`);
    const { level } = this.columns;
    const lastDoneAt = sql.ref(this.columns.lastDoneAt);
    const waitsFrom = sql`iif(${lastDoneAt} > ${getNow() + CLOCK_DIFFERENCE}, 0, ${lastDoneAt})`;
    return sql<number>`${waitsFrom} + CASE ${sql.ref(level)} ${sql.join(waits, sql` `)} END`;
  }

  private selectEnabled(filter: TermFilter): TermQuery {
    const { disabled } = this.columns;
    return disabled ? selectTerms(filter).where(disabled, "=", 0) : selectTerms(filter);
  }
}

async function countPerCategory(database: DatabaseHandle, query: TermQuery): Promise<Map<string, number>> {
  const groups = query
    .groupBy(PER_BOOK)
    .select(({ fn }) => ["categoryName", fn.countAll<number>().as("count")]);
  const counts = new Map<string, number>();
  for (const { categoryName, count } of await run(database, groups))
    counts.set(categoryName, (counts.get(categoryName) ?? 0) + count);
  return counts;
}

function choose(counts: ReadonlyMap<string, number>, preferredName: string): string {
  if (counts.has(preferredName)) return preferredName;
  return [...counts].sort(([, a], [, b]) => b - a)[0]?.[0] ?? "";
}
