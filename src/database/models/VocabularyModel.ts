import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { isWord } from "../queries/conditions";
import { listOf, run, userQuery } from "../queries/query";
import { findPage } from "../queries/search";
import {
  addVocabularySorting,
  KEPT_STATUSES,
  selectTerms,
  type TermFilter,
  type TermPage,
  type TermQuery,
} from "../queries/terms";
import { vocabulary } from "../rows/trackedTables";
import type { WriteOptions, WriteSource } from "../rows/WriteSource";
import { completeTerms, type Vocabulary } from "./completeTerms";
import { deleteTerms, type VocabularyChange, writeTerms } from "./writeTerms";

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

  async getVocabularyList(database: DatabaseHandle, filter: TermFilter, page: TermPage) {
    const query = selectTerms(filter);
    return {
      vocabularyList: await this.getPage(database, query, page),
      totalCount: await this.getCount(database, query),
    };
  }

  async getPage(
    database: DatabaseHandle,
    query: TermQuery,
    { sortType, limit, offset = 0 }: TermPage,
  ): Promise<Vocabulary[]> {
    const page = addVocabularySorting(query.select("vocabularyLocalId"), sortType)
      .limit(limit)
      .offset(offset);
    const localIds = (await run(database, page)).map(({ vocabularyLocalId }) => vocabularyLocalId);
    return readInOrder(database, localIds);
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

  /** What the learner types may hold anything. Deleted terms are not found. */
  async getVocabularyListBySearching(
    database: DatabaseHandle,
    setId: string,
    typedText: string,
    page: TermPage,
  ): Promise<{ vocabularyList: Vocabulary[] }> {
    return { vocabularyList: await readInOrder(database, await findPage(database, setId, typedText, page)) };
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
    if (pairs.length === 0) return;
    writeTerms(transaction, pairs, source, (row) =>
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
    if (pairs.length === 0) return;
    writeTerms(transaction, pairs, source, (row) => vocabulary.update(transaction, row, source));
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
    const [joinedMarker] = isRenamed ? (await getStates(category.categoryName)).filter(isMarker) : [];
    const updatedAt = new Date();
    const toStatus = (vocabularyStatus: VocabularyStatus) => ({
      vocabularyStatus,
      updatedStatusAt: updatedAt,
    });
    const changes = (await getStates(oldName)).map(({ vocabularyId }): [VocabularyChange] => [
      {
        vocabularyId,
        category,
        updatedAt,
        ...(isMarker({ vocabularyId }) &&
          (joinedMarker ? toStatus(VocabularyStatus.DELETED) : { vocabularyText: markerText })),
      },
    ]);
    if (joinedMarker) {
      const { vocabularyId } = joinedMarker;
      // It may be that of a deleted book.
      const isBack = toStatus(VocabularyStatus.ACTIVE);
      changes.push([{ vocabularyId, category, updatedAt, vocabularyText: markerText, ...isBack }]);
    }
    await database.transaction((transaction) => this.updateMultipleVocabulary(transaction, changes, "local"));
  }

  /** Removes terms from the device with all that belongs to them. The server is not told. */
  deleteMultipleVocabulary(transaction: DatabaseTransaction, vocabularyIds: readonly string[]): void {
    deleteTerms(transaction, vocabularyIds);
  }
}

async function readInOrder(database: DatabaseHandle, localIds: readonly number[]): Promise<Vocabulary[]> {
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

const isMarker = ({ vocabularyId }: Pick<VocabularyState, "vocabularyId">) =>
  vocabularyId.startsWith("category_");
