import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { DatabaseHandle } from "@/platform/database/types";
import { listOf, run, userQuery } from "../queries/query";
import { addLearnedCondition, selectTerms, type TermFilter } from "../queries/terms";
import { completeTerms, type Vocabulary } from "./completeTerms";

interface QuizFilter extends Pick<TermFilter, "setId" | "statuses" | "categoryNames"> {
  excludedCategoryNames?: readonly string[];
  learnedOnly?: boolean;
}

/** Draws terms for quizzes one at a time, along the local ids of a set. */
export class QuizModel {
  /** The first fitting term of the range, with its local id. Starred terms are not drawn unless asked for. */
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
}
