/*
 * Picks random term ids for questions about meaning. The filter narrows the terms first, then a
 * term stays only if it has an active definition with a meaning that is not empty.
 */
import { sql } from "kysely";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import type { DatabaseHandle } from "@/platform/database/types";
import { run, userQuery } from "../queries/query";
import { addLearnedCondition, selectTerms, type TermFilter } from "../queries/terms";

/** Draws terms for quizzes and games. */
export class QuizModel {
  /** Terms whose meaning can be asked for, in random order. */
  async getIdsWithMeaning(
    database: DatabaseHandle,
    { learnedOnly = false, ...filter }: TermFilter & { learnedOnly?: boolean },
    limit: number,
  ): Promise<string[]> {
    const terms = selectTerms(filter);
    // The flag was taken out of the filter above, so selectTerms never sees it.
    const fitting = learnedOnly ? addLearnedCondition(terms) : terms;
    // With `exists`, a term with three fitting definitions still comes once; a join would draw it
    // three times.
    const query = userQuery
      .selectFrom("wend_vocabulary as v")
      .select("v.vocabularyId")
      .where("v.vocabularyLocalId", "in", fitting.select("vocabularyLocalId"))
      .where(({ exists, selectFrom }) =>
        exists(
          selectFrom("wend_definition as d")
            .select("d.definitionId")
            .whereRef("d.vocabularyId", "=", "v.vocabularyId")
            .where("d.definitionStatus", "=", DefinitionStatus.ACTIVE)
            .where("d.meaning", "!=", ""),
        ),
      )
      .orderBy(sql`random()`)
      .limit(limit);
    // May be fewer ids than the limit.
    return (await run(database, query)).map(({ vocabularyId }) => vocabularyId);
  }
}
