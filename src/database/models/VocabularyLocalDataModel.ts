import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { toOneSpelling } from "@/core/text/toOneSpelling";
import type { DatabaseHandle } from "@/platform/database/types";
import { listOf, run, userQuery } from "../queries/query";
import { KEPT_STATUSES, selectTerms } from "../queries/terms";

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

  /**
   * The ids of the terms of a language that read like the texts, in one of its word books or in all. The size of the
   * books does not matter.
   */
  async getTermIdsInCategory(
    database: DatabaseHandle,
    texts: readonly string[],
    setId: string,
    categoryName?: string,
  ): Promise<string[]> {
    const spelled = selectByTerm(texts.flatMap(listSpellings)).select("v.vocabularyLocalId");
    const inBook = selectTerms({
      setId,
      categoryNames: categoryName === undefined ? undefined : [categoryName],
    })
      .where("vocabularyLocalId", "in", spelled)
      .select("vocabularyLocalId");
    const query = userQuery
      .selectFrom("wend_vocabulary")
      .where("vocabularyLocalId", "in", inBook)
      .select("vocabularyId");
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

/** The index knows a term only as it was written. */
function listSpellings(text: string): string[] {
  const small = text.trim().toLowerCase();
  const capitalize = (start: RegExp) => small.replace(start, (letter) => letter.toUpperCase());
  const cases = [text.trim(), small, small.toUpperCase(), capitalize(/^./), capitalize(/(^|\s)./g)];
  const quoted = cases.flatMap((cased) => [cased, cased.replaceAll("’", "'"), cased.replaceAll("'", "’")]);
  return [...new Set(quoted.flatMap((spelling) => [spelling.normalize("NFC"), spelling.normalize("NFD")]))];
}

function selectByTerm(vocabularyTerms: readonly string[], setId?: string) {
  const query = userQuery
    .selectFrom("wend_vocabulary_local_data as data")
    .innerJoin("wend_vocabulary as v", "v.vocabularyId", "data.vocabularyId")
    .where("data.vocabularyTerm", "in", listOf(vocabularyTerms.map(toOneSpelling)));
  return setId ? query.where("v.setId", "=", setId) : query;
}
