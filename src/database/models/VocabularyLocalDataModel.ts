import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { DatabaseHandle } from "@/platform/database/types";
import { listOf, run, userQuery } from "../queries/query";
import { KEPT_STATUSES } from "../queries/terms";

/** Finds stored terms by their bare text, without extra fields. With a set id, only those of that set. */
export class VocabularyLocalDataModel {
  /** Those of the texts that the learner has. A deleted term is not one of them. */
  async vocabularyTermsExist(
    database: DatabaseHandle,
    vocabularyTerms: readonly string[],
    setId?: string,
  ): Promise<string[]> {
    const query = selectByTerm(vocabularyTerms, setId)
      .where("v.vocabularyStatus", "in", KEPT_STATUSES)
      .select("data.vocabularyTerm")
      .distinct();
    return (await run(database, query)).map(({ vocabularyTerm }) => vocabularyTerm ?? "");
  }

  /** The ids of the terms with these texts, deleted ones last. */
  async getVocabularyTermsExistId(
    database: DatabaseHandle,
    vocabularyTerms: readonly string[],
    setId?: string,
  ): Promise<string[]> {
    const query = selectByTerm(vocabularyTerms, setId)
      .select("v.vocabularyId")
      .orderBy(({ eb }) => eb("v.vocabularyStatus", "=", VocabularyStatus.DELETED))
      .orderBy("v.vocabularyLocalId");
    return (await run(database, query)).map(({ vocabularyId }) => vocabularyId);
  }

  /** Those of the texts that the learner has with a meaning. */
  async vocabularyDefinitionExist(
    database: DatabaseHandle,
    vocabularyTerms: readonly string[],
    setId?: string,
  ): Promise<string[]> {
    const query = selectByTerm(vocabularyTerms, setId)
      .innerJoin("wend_definition as d", "d.vocabularyId", "v.vocabularyId")
      .where("d.definitionStatus", "=", DefinitionStatus.ACTIVE)
      .where("v.vocabularyStatus", "in", KEPT_STATUSES)
      .select("data.vocabularyTerm")
      .distinct();
    return (await run(database, query)).map(({ vocabularyTerm }) => vocabularyTerm ?? "");
  }
}

function selectByTerm(vocabularyTerms: readonly string[], setId?: string) {
  const query = userQuery
    .selectFrom("wend_vocabulary_local_data as data")
    .innerJoin("wend_vocabulary as v", "v.vocabularyId", "data.vocabularyId")
    .where("data.vocabularyTerm", "in", listOf(vocabularyTerms));
  return setId ? query.where("v.setId", "=", setId) : query;
}
