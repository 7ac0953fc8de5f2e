import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { assertExists } from "@/core/utils/assertExists";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { VocabularyExtraFieldParser } from "../extra-fields/VocabularyExtraFieldParser";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { TableName } from "../facade/TableName";
import { isWord } from "../queries/conditions";
import { listOf, queue, run, userQuery } from "../queries/query";
import {
  addVocabularySorting,
  KEPT_STATUSES,
  type Page,
  selectTerms,
  type TermFilter,
  type TermQuery,
} from "../queries/terms";
import { meaningIndex, textIndex } from "../rows/searchIndexes";
import { categories, definitions, speakings, vocabulary, writings } from "../rows/trackedTables";
import type { WriteOptions, WriteSource } from "../rows/WriteSource";
import { upsertRow } from "../rows/writeRow";
import { completeTerms, type Vocabulary } from "./completeTerms";
import { defaultCategoryImage } from "./defaultCategoryImage";

type PartsOf<T> = { [K in keyof T]?: T[K] | undefined };

/** A term with only what changes; of its definitions and skills too. */
export type VocabularyChange = PartsOf<
  Omit<Vocabulary, "vocabularyId" | "definitions" | "category" | "writing" | "speaking">
> & {
  vocabularyId: string;
  definitions?: readonly (PartsOf<Vocabulary["definitions"][number]> & { definitionId: string })[];
  category?: { categoryName: string; categoryImage?: string | null } | null;
  writing?: PartsOf<NonNullable<Vocabulary["writing"]>> | null;
  speaking?: PartsOf<NonNullable<Vocabulary["speaking"]>> | null;
};

/** What a bulk edit changes of a term: enough to take it back. */
export interface VocabularyState {
  vocabularyId: string;
  setId: string;
  vocabularyStatus: VocabularyStatus;
  categoryName: string | null;
  categoryImage: string | null;
}

/** The learner's terms, each with its definitions, category and skills. */
export class VocabularyModel {
  private readonly parser = new VocabularyExtraFieldParser();

  constructor(private readonly events: DatabaseEventBus) {}

  async getVocabularyById(
    database: DatabaseHandle,
    vocabularyId: string,
  ): Promise<{ vocabulary: Vocabulary } | null> {
    const [vocabulary] = await this.getVocabularyIds(database, [vocabularyId]);
    return vocabulary ? { vocabulary } : null;
  }

  /** The terms with these ids, in one set when it is given. */
  async getVocabularyIds(
    database: DatabaseHandle,
    vocabularyIds: readonly string[],
    setId?: string,
  ): Promise<Vocabulary[]> {
    const query = userQuery
      .selectFrom("wend_vocabulary")
      .selectAll()
      .where("vocabularyId", "in", listOf(vocabularyIds));
    return completeTerms(database, await run(database, setId ? query.where("setId", "=", setId) : query));
  }

  /** The term in which a course keeps the reviews of a lesson. */
  async getCourseLessonReviewById(
    database: DatabaseHandle,
    vocabularyId: string,
    categoryName: string,
    setId: string,
  ): Promise<Vocabulary | null> {
    const [vocabulary] = await this.getVocabularyIds(database, [vocabularyId], setId);
    return vocabulary?.category?.categoryName === categoryName ? vocabulary : null;
  }

  /** Those of the ids that are on the device. */
  async vocabularyIdsExist(database: DatabaseHandle, vocabularyIds: readonly string[]): Promise<string[]> {
    const query = userQuery
      .selectFrom("wend_vocabulary")
      .select("vocabularyId")
      .where("vocabularyId", "in", listOf(vocabularyIds));
    return (await run(database, query)).map(({ vocabularyId }) => vocabularyId);
  }

  async getVocabularyList(database: DatabaseHandle, filter: TermFilter, page: Page) {
    const query = selectTerms(filter);
    return {
      vocabularyList: await this.getPage(database, query, page),
      totalCount: await this.getCount(database, query),
    };
  }

  async getPage(
    database: DatabaseHandle,
    query: TermQuery,
    { sortType, limit, offset = 0 }: Page,
  ): Promise<Vocabulary[]> {
    const page = addVocabularySorting(query.select("vocabularyLocalId"), sortType)
      .limit(limit)
      .offset(offset);
    const localIds = (await run(database, page)).map(({ vocabularyLocalId }) => vocabularyLocalId);
    const rows = await run(
      database,
      userQuery.selectFrom("wend_vocabulary").selectAll().where("vocabularyLocalId", "in", listOf(localIds)),
    );
    const rowOf = new Map(rows.map((row) => [row.vocabularyLocalId, row]));
    return completeTerms(
      database,
      localIds.flatMap((localId) => rowOf.get(localId) ?? []),
    );
  }

  async getCount(database: DatabaseHandle, query: TermQuery): Promise<number> {
    const [row] = await run(
      database,
      query.select(({ fn }) => fn.countAll<number>().as("count")),
    );
    return row?.count ?? 0;
  }

  /** The terms as they stand before a bulk edit. Written back as changes, they undo it. */
  getVocabularyStates(database: DatabaseHandle, query: TermQuery): Promise<VocabularyState[]> {
    const states = userQuery
      .selectFrom("wend_vocabulary as v")
      .leftJoin("wend_vocabulary_category as c", "c.vocabularyId", "v.vocabularyId")
      .where("v.vocabularyLocalId", "in", query.select("vocabularyLocalId"))
      .select(["v.vocabularyId", "v.setId", "v.vocabularyStatus", "c.categoryName", "c.categoryImage"]);
    return run(database, states);
  }

  /** The words of all sets, whatever has become of them. */
  async countAddedWord(database: DatabaseHandle): Promise<number> {
    return this.getCount(database, userQuery.selectFrom("wend_vocabulary_overview").where("isWord", "=", 1));
  }

  /** `match` is a full-text expression: put typed text between double quotes, without any of its own. */
  getVocabularyListBySearchingVocabularyText(
    database: DatabaseHandle,
    setId: string,
    match: string,
    page: Page,
  ) {
    const found = userQuery
      .selectFrom("wend_vocabulary_fts4")
      .select("docid")
      .where("vocabularyText", "match", match);
    return this.getFound(database, setId, page, (query) => query.where("vocabularyLocalId", "in", found));
  }

  getVocabularyListBySearchingDefinition(database: DatabaseHandle, setId: string, match: string, page: Page) {
    const found = userQuery
      .selectFrom("wend_definition_fts4 as found")
      .innerJoin("wend_definition as d", "d.definitionLocalId", "found.docid")
      .innerJoin("wend_vocabulary as v", "v.vocabularyId", "d.vocabularyId")
      .select("v.vocabularyLocalId")
      .where("found.meaning", "match", match);
    return this.getFound(database, setId, page, (query) => query.where("vocabularyLocalId", "in", found));
  }

  /** The lowest and the highest local id of a set, between which quizzes draw. */
  async getVocabularyRange(database: DatabaseHandle, setId: string): Promise<[number, number] | null> {
    const query = userQuery
      .selectFrom("wend_vocabulary")
      .where("setId", "=", setId)
      .select(({ fn }) => [fn.min("vocabularyLocalId").as("first"), fn.max("vocabularyLocalId").as("last")]);
    const [row] = await run(database, query);
    return row?.first && row.last ? [row.first, row.last] : null;
  }

  /** Which videos stand in which of these play lists. */
  getVideoByPlayList(
    database: DatabaseHandle,
    setIds: readonly string[],
  ): Promise<{ vocabularyId: string; setId: string }[]> {
    const query = userQuery
      .selectFrom("wend_vocabulary")
      .select(["vocabularyId", "setId"])
      .where("setId", "in", listOf(setIds))
      .where("vocabularyStatus", "in", KEPT_STATUSES)
      .where(({ ref }) => isWord(ref("vocabularyText")));
    return run(database, query);
  }

  /** The time of the last download, from which the next one goes on. */
  async getLatestSyncTime(database: DatabaseHandle): Promise<Date | null> {
    const query = userQuery
      .selectFrom("wend_vocabulary")
      .select(({ fn }) => fn.max("lastSyncedAt").as("latestSyncTime"));
    const [row] = await run(database, query);
    return row?.latestSyncTime ? new Date(row.latestSyncTime * 1000) : null;
  }

  insertVocabulary(
    transaction: DatabaseTransaction,
    term: Vocabulary,
    setId: string,
    source: WriteSource,
    options?: WriteOptions,
  ): void {
    this.insertMultipleVocabulary(transaction, [[term, setId]], source, options);
  }

  insertMultipleVocabulary(
    transaction: DatabaseTransaction,
    pairs: readonly (readonly [term: Vocabulary, setId: string])[],
    source: WriteSource,
    options?: WriteOptions,
  ): void {
    this.write(transaction, pairs, source, (row) =>
      vocabulary.insert(transaction, { challengePoint: 0, reviewedCount: 0, ...row }, source),
    );
    this.events.publishAfter(transaction, DatabaseEvent.VOCABULARY_INSERTED_FROM_LOCAL, source, options);
  }

  /** With a set id, the term moves into that set. */
  updateVocabulary(
    transaction: DatabaseTransaction,
    term: VocabularyChange,
    setId: string | undefined,
    source: WriteSource,
    options?: WriteOptions,
  ): void {
    this.updateMultipleVocabulary(transaction, [[term, setId]], source, options);
  }

  updateMultipleVocabulary(
    transaction: DatabaseTransaction,
    pairs: readonly (readonly [term: VocabularyChange, setId?: string])[],
    source: WriteSource,
    options?: WriteOptions,
  ): void {
    this.write(transaction, pairs, source, (row) => vocabulary.update(transaction, row, source));
    this.events.publishAfter(transaction, DatabaseEvent.VOCABULARY_UPDATED_FROM_LOCAL, source, options);
  }

  /**
   * Gives a word book another picture and, if wanted, another name, in one transaction: its terms in all these sets
   * and the marker that stands for it, whose text is given. A book that takes another's name joins that book.
   */
  async updateVocabularyCategory(
    database: DatabaseHandle,
    setIds: readonly string[],
    oldName: string,
    category: { categoryName: string; categoryImage: string | null },
    markerText: string,
  ): Promise<void> {
    const statuses = Object.values(VocabularyStatus);
    const getStates = async (categoryName: string) => {
      const filter = { statuses, categoryNames: [categoryName], withMarkers: true };
      const perSet = setIds.map((setId) =>
        this.getVocabularyStates(database, selectTerms({ ...filter, setId })),
      );
      return (await Promise.all(perSet)).flat();
    };
    const isRenamed = category.categoryName !== oldName;
    const joined = isRenamed ? (await getStates(category.categoryName)).filter(isMarker) : [];
    const changes = (await getStates(oldName)).map((state): [VocabularyChange] => [
      {
        vocabularyId: state.vocabularyId,
        category,
        ...(isMarker(state) &&
          (joined.length > 0
            ? { vocabularyStatus: VocabularyStatus.DELETED }
            : { vocabularyText: markerText })),
      },
    ]);
    await database.transaction((transaction) => this.updateMultipleVocabulary(transaction, changes, "local"));
  }

  deleteVocabulary(transaction: DatabaseTransaction, vocabularyId: string): void {
    this.deleteMultipleVocabulary(transaction, [vocabularyId]);
  }

  /** Removes terms from the device with all that belongs to them. The server is not told. */
  deleteMultipleVocabulary(transaction: DatabaseTransaction, vocabularyIds: readonly string[]): void {
    const ids = listOf(vocabularyIds);
    textIndex.remove(transaction, "vocabularyId", vocabularyIds);
    meaningIndex.remove(transaction, "vocabularyId", vocabularyIds);
    for (const table of [vocabulary, writings, speakings]) table.forget(transaction, vocabularyIds);
    const own = userQuery
      .selectFrom("wend_definition")
      .select("definitionId")
      .where("vocabularyId", "in", ids);
    queue(transaction, userQuery.deleteFrom("wend_dirty_definition_field").where("definitionId", "in", own));
    const localIds = userQuery
      .selectFrom("wend_vocabulary")
      .select("vocabularyLocalId")
      .where("vocabularyId", "in", ids);
    queue(
      transaction,
      userQuery.deleteFrom("wend_vocabulary_overview").where("vocabularyLocalId", "in", localIds),
    );
    for (const table of PART_TABLES)
      queue(transaction, userQuery.deleteFrom(table).where("vocabularyId", "in", ids));
    queue(transaction, userQuery.deleteFrom("wend_vocabulary").where("vocabularyId", "in", ids));
  }

  /** Writes the terms' own rows with the given function, their parts, and all that is derived from them. */
  private write(
    transaction: DatabaseTransaction,
    pairs: readonly (readonly [term: VocabularyChange, setId?: string])[],
    source: WriteSource,
    writeOwnRow: (values: object) => void,
  ): void {
    const terms = pairs.map(([term]) => term);
    const ids = terms.map(({ vocabularyId }) => assertExists(vocabularyId, "updateVocabulary error"));
    const renamed = terms.filter(({ vocabularyText }) => vocabularyText !== undefined);
    const renamedIds = renamed.map(({ vocabularyId }) => vocabularyId);
    const meaningIds = terms.flatMap(
      (term) => term.definitions?.map(({ definitionId }) => definitionId) ?? [],
    );

    textIndex.remove(transaction, "vocabularyId", renamedIds);
    meaningIndex.remove(transaction, "definitionId", meaningIds);
    for (const [term, setId] of pairs) {
      writeOwnRow(setId ? { ...term, setId } : term);
      writeParts(transaction, term, source);
    }
    for (const { vocabularyId, vocabularyText } of renamed) {
      const { vocabularyTerm } = this.parser.parse(vocabularyText!);
      writeBareTerm(transaction, { vocabularyId, vocabularyTerm }, source);
    }
    textIndex.add(transaction, "vocabularyId", renamedIds);
    meaningIndex.add(transaction, "definitionId", meaningIds);
    transaction.executeSql(
      `INSERT OR REPLACE INTO wend_vocabulary_overview SELECT * FROM wend_vocabulary_overview_source
       WHERE vocabularyLocalId IN (
         SELECT vocabularyLocalId FROM wend_vocabulary WHERE vocabularyId IN (SELECT value FROM json_each(?)))`,
      [JSON.stringify(ids)],
    );
  }

  private async getFound(
    database: DatabaseHandle,
    setId: string,
    page: Page,
    narrow: (query: TermQuery) => TermQuery,
  ) {
    const query = narrow(selectTerms({ setId, statuses: KEPT_STATUSES }));
    return { vocabularyList: await this.getPage(database, query, page) };
  }
}

const PART_TABLES = [
  TableName.DEFINITION,
  TableName.VOCABULARY_CATEGORY,
  TableName.VOCABULARY_WRITING,
  TableName.VOCABULARY_SPEAKING,
  TableName.VOCABULARY_LOCAL_DATA,
  TableName.SET_VIDEO,
] as const;

const isMarker = ({ vocabularyId }: VocabularyState) => vocabularyId.startsWith("category_");

function writeParts(transaction: DatabaseTransaction, term: VocabularyChange, source: WriteSource): void {
  const { vocabularyId } = term;
  const now = source === "local" && { createdAt: new Date(), updatedAt: new Date() };
  for (const definition of term.definitions ?? [])
    definitions.upsert(transaction, { ...definition, vocabularyId }, source);
  if (term.writing) writings.upsert(transaction, { ...term.writing, ...now, vocabularyId }, source);
  if (term.speaking) speakings.upsert(transaction, { ...term.speaking, ...now, vocabularyId }, source);
  if (term.category) {
    const { categoryImage } = term.category;
    const image = categoryImage === defaultCategoryImage ? null : categoryImage || null;
    categories.upsert(transaction, { ...term.category, categoryImage: image, vocabularyId }, source);
  }
}

/** By the term without its extra fields, duplicates are found. It follows the text: a download keeps a changed one. */
function writeBareTerm(
  transaction: DatabaseTransaction,
  row: { vocabularyId: string; vocabularyTerm: string },
  source: WriteSource,
): void {
  const isTextKept = `EXISTS (SELECT 1 FROM ${vocabulary.dirtyTable} AS dirty
    WHERE dirty.vocabularyId = excluded.vocabularyId AND dirty.fieldName = 'vocabularyText')`;
  upsertRow(
    transaction,
    TableName.VOCABULARY_LOCAL_DATA,
    ["vocabularyId"],
    row,
    ["vocabularyTerm"],
    source === "remote" ? `NOT ${isTextKept}` : undefined,
  );
}
