/*
 * Counts due and new terms per word book with a single grouped query, however many skills are
 * asked for. Each skill adds three aggregate columns whose names end in its index in `skills`, and
 * the same index picks them out of the result, so the returned maps stand in the order of the
 * skills.
 */
import { sql } from "kysely";
import type { DatabaseHandle } from "@/platform/database/types";
import { run } from "../queries/query";
import { PER_BOOK, selectTerms } from "../queries/terms";
import { getNow } from "../rows/getNow";
import type { ReviewModel, ReviewTiming } from "./ReviewModel";

export interface CountedSkill {
  model: ReviewModel;
  timing: ReviewTiming;
}

export interface ReviewCount {
  due: number;
  new: number;
  /** In seconds. From then on, one more term is due. */
  validUntil: number;
}

/** What is due and new in each of these word books, for each of the skills, in one pass through the terms. */
export async function countReviews(
  database: DatabaseHandle,
  filter: { setId: string; categoryNames: readonly string[] },
  skills: readonly CountedSkill[],
): Promise<Map<string, ReviewCount>[]> {
  // Read once, so that the skills are all measured against the same moment.
  const now = getNow();
  const columns = skills.flatMap(({ model, timing }, index) => {
    const { isNew, isDue, isWaiting, dueAt } = model.getConditions(timing, now);
    return [
      sql<number>`count(*) FILTER (WHERE ${isNew})`.as(`new${index}`),
      sql<number>`count(*) FILTER (WHERE ${isDue})`.as(`due${index}`),
      sql<number>`min(${dueAt}) FILTER (WHERE ${isWaiting})`.as(`next${index}`),
    ];
  });
  const query = selectTerms(filter).groupBy(PER_BOOK).select("categoryName").select(columns);
  // One name may come back in several groups, which are added up below.
  const groupsOf = Map.groupBy(await run(database, query), ({ categoryName }) => categoryName);
  return skills.map((_, index) => {
    const counts = new Map<string, ReviewCount>();
    for (const name of filter.categoryNames) {
      // A requested word book without terms keeps these values and still gets an entry.
      const count = { due: 0, new: 0, validUntil: Infinity };
      for (const group of groupsOf.get(name) ?? []) {
        count.due += group[`due${index}`] ?? 0;
        count.new += group[`new${index}`] ?? 0;
        // SQL gives null as the minimum of no rows, so a group in which nothing waits does not
        // lower the time. Groups with 500 and 300 leave 300.
        count.validUntil = Math.min(count.validUntil, group[`next${index}`] ?? Infinity);
      }
      counts.set(name, count);
    }
    return counts;
  });
}
