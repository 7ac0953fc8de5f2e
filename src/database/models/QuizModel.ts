import { sql } from "kysely";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { DatabaseHandle } from "@/platform/database/types";
import { listOf, run, userQuery } from "../queries/query";
import { addLearnedCondition, selectTerms, type TermFilter } from "../queries/terms";
import { completeTerms, type Vocabulary } from "./completeTerms";

interface QuizFilter extends Pick<TermFilter, "setId" | "statuses" | "categoryNames"> {
  excludedCategoryNames?: readonly string[];
  learnedOnly?: boolean;
}

/** Draws terms for quizzes and games. */
export class QuizModel {
  /**
   * The first fitting term of the range, with its local id: quizzes walk along the ids of a set. Starred terms are not
   * drawn unless asked for.
   */
  async getVocabularyForQuiz(
    database: DatabaseHandle,
    [firstLocalId, lastLocalId]: readonly [number, number],
    {
      excludedCategoryNames,
      learnedOnly = false,
      statuses = [VocabularyStatus.ACTIVE],
      ...filter
    }: QuizFilter,
  ): Promise<{ vocabularyLocalIdPair: [term: Vocabulary, localId: number] } | null> {
    let query = selectTerms({ ...filter, statuses })
      .where("vocabularyLocalId", ">=", firstLocalId)
      .where("vocabularyLocalId", "<=", lastLocalId);
    if (excludedCategoryNames) query = query.where("categoryName", "not in", listOf(excludedCategoryNames));
    if (learnedOnly) query = addLearnedCondition(query);
    const first = query.select("vocabularyLocalId").orderBy("vocabularyLocalId").limit(1);
    const rows = await run(
      database,
      userQuery.selectFrom("wend_vocabulary").selectAll().where("vocabularyLocalId", "in", first),
    );
    const [term] = await completeTerms(database, rows);
    return term && rows[0] ? { vocabularyLocalIdPair: [term, rows[0].vocabularyLocalId] } : null;
  }

  /** Terms whose meaning can be asked for, in random order. */
  async getIdsWithMeaning(
    database: DatabaseHandle,
    { learnedOnly = false, ...filter }: TermFilter & Pick<QuizFilter, "learnedOnly">,
    limit: number,
  ): Promise<string[]> {
    const terms = selectTerms(filter);
    const fitting = learnedOnly ? addLearnedCondition(terms) : terms;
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
    return (await run(database, query)).map(({ vocabularyId }) => vocabularyId);
  }
}
