/*
 * Reads and writes sets together with their settings, and sums up clip books. Every reading of
 * whole sets goes through getSets, which takes a function that narrows the query and then attaches
 * the settings. Writes store the set first and its settings second, in the caller's transaction,
 * and insertSet and updateSet then publish an event. Clip books take another path: getClipBooks
 * counts their clips in SQL, and its callers cut the part they need out of the full list.
 */
import { type SelectQueryBuilder, sql } from "kysely";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { assertExists } from "@/core/utils/assertExists";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import type { CategoryResolver, SetResolver } from "@/validation/entities";
import type { SetExtraDataItemResolver } from "@/validation/setSettings";
import { VocabularyExtraFieldParser } from "../extra-fields/VocabularyExtraFieldParser";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { isWord } from "../queries/conditions";
import { listOf, run, userQuery } from "../queries/query";
import { KEPT_STATUSES, toStatuses } from "../queries/terms";
import type { EntityOf, RowOf } from "../rows/EntityTable";
import { setTable } from "../rows/tables";
import { sets } from "../rows/trackedTables";
import type { WriteOptions, WriteSource } from "../rows/WriteSource";
import type { UserSchema } from "../schema/UserSchema";
import type { ExtraDataModel, SettingValue } from "./ExtraDataModel";
import { NO_LEVELS } from "./levelCounts";
import { PLAY_LIST_NAMES } from "./playListNames";

export type SetSetting = Resolved<SetExtraDataItemResolver>;
export type LearningSet = EntityOf<typeof setTable> & { extraData: SetSetting[] };
export type NewSet = Omit<Resolved<SetResolver>, "extraData"> & { extraData: readonly SettingValue[] };
export type SetChange = Partial<NewSet> & { setId: string };
type Category = Resolved<CategoryResolver>;
/**
 * Selects whole rows, so a narrowing function can add conditions but must leave the columns alone.
 */
type SetQuery = SelectQueryBuilder<UserSchema, "wend_set", RowOf<typeof setTable>>;

const PLAY_LIST_TYPES = [
  SetType.PLAY_LIST,
  SetType.FAVOURITE_COURSE_LIST,
  SetType.FAVOURITE_LIST,
  SetType.WATCHED_LIST,
];

/**
 * These refer to the alias `s` and the column `totalCount` of the query in getClipBooks and work
 * only there. NOCASE in SQLite ignores case for ASCII letters only, so "É" and "é" still sort
 * apart.
 */
const CLIP_BOOK_ORDERS: Record<CategorySortType, ReturnType<typeof sql>> = {
  [CategorySortType.UNSORTED]: sql`s.updatedAt DESC`,
  [CategorySortType.SORT_BY_NAME_ASC]: sql`s.setName COLLATE NOCASE`,
  [CategorySortType.SORT_BY_NAME_DESC]: sql`s.setName COLLATE NOCASE DESC`,
  [CategorySortType.SORT_BY_COUNT_ASC]: sql`totalCount`,
  [CategorySortType.SORT_BY_COUNT_DESC]: sql`totalCount DESC`,
  [CategorySortType.SORT_BY_CREATION_TIME_ASC]: sql`s.createdAt`,
  [CategorySortType.SORT_BY_CREATION_TIME_DESC]: sql`s.createdAt DESC`,
};

export class SetModel {
  private readonly parser = new VocabularyExtraFieldParser();

  constructor(
    private readonly extraDataModel: ExtraDataModel<SetSetting>,
    private readonly events: DatabaseEventBus,
  ) {}

  async getSetById(database: DatabaseHandle, setId: string): Promise<{ set: LearningSet } | null> {
    const { setList } = await this.getSets(database, (query) => query.where("setId", "=", setId));
    // An unknown id gives null, not an error.
    return setList[0] ? { set: setList[0] } : null;
  }

  getAllSetsLanguage(database: DatabaseHandle) {
    return this.getSets(database, (query) => query.where("setType", "=", SetType.LANGUAGE));
  }

  async getAllPlayList(database: DatabaseHandle) {
    return { setList: (await this.getLanguagesAndPlayLists(database)).playLists };
  }

  /** Both lists that the start needs, in one reading. */
  async getLanguagesAndPlayLists(database: DatabaseHandle) {
    // A set counts as a play list by its type or by its name, so one with a listed name is found
    // whatever its type.
    const { setList } = await this.getSets(database, (query) =>
      query.where((set) =>
        set.or([
          set("setType", "in", [SetType.LANGUAGE, ...PLAY_LIST_TYPES]),
          set("setName", "in", PLAY_LIST_NAMES),
        ]),
      ),
    );
    // The two lists may overlap: a language set with one of the play list names appears in both.
    return {
      languages: setList.filter(({ setType }) => setType === SetType.LANGUAGE),
      playLists: setList.filter(
        ({ setType, setName }) =>
          PLAY_LIST_TYPES.some((type) => type === setType) ||
          PLAY_LIST_NAMES.some((name) => name === setName),
      ),
    };
  }

  getAllSets(database: DatabaseHandle) {
    return this.getSets(database, (query) => query);
  }

  getSetsLanguageByStatus(database: DatabaseHandle, setStatus: SetStatus) {
    return this.getSets(database, (query) =>
      query.where("setType", "=", SetType.LANGUAGE).where("setStatus", "=", setStatus),
    );
  }

  /**
   * Matches the type PLAY_LIST alone. Favourites and watched lists, which getAllPlayList includes,
   * are not found here.
   */
  getSetsPlayListByStatus(database: DatabaseHandle, setStatus: SetStatus) {
    return this.getSets(database, (query) =>
      query.where("setType", "=", SetType.PLAY_LIST).where("setStatus", "=", setStatus),
    );
  }

  getSetsByStatus(database: DatabaseHandle, setStatus: SetStatus) {
    return this.getSets(database, (query) => query.where("setStatus", "=", setStatus));
  }

  /** The time of the last download, from which the next one goes on. */
  async getLatestSyncTime(database: DatabaseHandle): Promise<Date | null> {
    const query = userQuery
      .selectFrom("wend_set")
      .select(({ fn }) => fn.max("lastSyncedAt").as("latestSyncTime"));
    // An aggregate without groups gives one row even for an empty table, with null as its maximum.
    // Sets that were never synchronised have no say, as `max` skips nulls.
    const [row] = await run(database, query);
    // Stored times are in seconds and Date takes milliseconds: 1700000000 becomes 1700000000000.
    return row?.latestSyncTime ? new Date(row.latestSyncTime * 1000) : null;
  }

  /** Those of the ids that are on the device. */
  async setIdsExist(database: DatabaseHandle, setIds: readonly string[]): Promise<string[]> {
    // The result does not follow the order of the given ids, and an id given twice is not doubled.
    const query = userQuery.selectFrom("wend_set").select("setId").where("setId", "in", listOf(setIds));
    return (await run(database, query)).map(({ setId }) => setId);
  }

  insertSet(
    transaction: DatabaseTransaction,
    set: NewSet,
    source: WriteSource,
    options?: WriteOptions,
  ): void {
    sets.insert(transaction, set, source);
    // Uses the same source as the set itself, since the source decides how each setting is written
    // and whether an overlong one is reported.
    this.extraDataModel.upsertMultipleExtraData(transaction, set.extraData, set.setId, source);
    this.events.publishAfter(transaction, DatabaseEvent.SET_INSERTED_FROM_LOCAL, source, options);
  }

  /** Adds the set that a learner without sets starts with, on each device by itself. */
  insertDefaultSet(transaction: DatabaseTransaction, set: NewSet): void {
    sets.insertDefault(transaction, set);
    // Written as "remote" although it is made here: settings that stay on the device then keep a
    // value they already have, and none is reported as too long. No event is published either.
    this.extraDataModel.upsertMultipleExtraData(transaction, set.extraData, set.setId, "remote");
  }

  updateSet(
    transaction: DatabaseTransaction,
    { extraData = [], ...set }: SetChange,
    source: WriteSource,
    options?: WriteOptions,
  ): void {
    // Checked at run time too, before anything is written.
    const setId = assertExists(set.setId, "updateSet error");
    const hasFields = sets.update(transaction, set, source);
    this.extraDataModel.upsertMultipleExtraData(transaction, extraData, setId, source);
    // A change of settings alone must be announced as well, although it touches no field of the
    // set. Where neither fields nor settings are given, no event goes out.
    if (hasFields || extraData.length > 0) {
      this.events.publishAfter(transaction, DatabaseEvent.SET_UPDATED_FROM_LOCAL, source, options);
    }
  }

  /** The clip books changed last, the latest at the end, with the number of all clip books and clips. */
  async getAllSetsClipBookLimit(database: DatabaseHandle, setStatus: SetStatus, limit: number) {
    // Unsorted means latest change first, so the cut keeps the newest books and the reversal puts
    // the newest last. With a limit of 3, books changed at 5, 4, 3 and 2 come out as 3, 4, 5. The
    // totals were counted before the cut.
    const books = await this.getClipBooks(database, setStatus, toStatuses());
    return { ...books, categoryList: books.categoryList.slice(0, limit).reverse() };
  }

  async getAllSetsClipBookByStatus(database: DatabaseHandle, setStatus: SetStatus) {
    // Differs from getAllSetsClipBookLimit in the statuses of the clips that count and in the
    // fixed number of eight books.
    const books = await this.getClipBooks(database, setStatus, KEPT_STATUSES);
    return { ...books, categoryList: books.categoryList.slice(0, 8).reverse() };
  }

  /** A page of the clip books that hold clips of this status. */
  async getSetsClipBookByStatus(
    database: DatabaseHandle,
    vocabularyStatus: VocabularyStatus,
    sortType: CategorySortType,
    limit: number,
    offset: number,
  ) {
    const statuses = toStatuses(vocabularyStatus);
    const books = await this.getClipBooks(database, SetStatus.ACTIVE, statuses, sortType);
    // The page is cut in memory after all books were counted: offset 20 with limit 10 gives the
    // entries 20 to 29. Past the end the list is empty, while the totals still cover every book.
    return { ...books, categoryList: books.categoryList.slice(offset, offset + limit) };
  }

  private async getSets(database: DatabaseHandle, narrow: (query: SetQuery) => SetQuery) {
    const query = narrow(userQuery.selectFrom("wend_set").selectAll()).orderBy("setName");
    const rows = await run(database, query);
    // One query fetches the settings of all sets found, instead of one query per set.
    const settings = await this.extraDataModel.getExtraDataPerOwner(
      database,
      rows.map(({ setId }) => setId),
    );
    const setList = setTable.convertRows(rows, (row): LearningSet => {
      const set = setTable.toEntity(row);
      // The language codes are shortened only in the result, and the row keeps its own. A set
      // without settings is absent from the map and gets an empty list.
      return {
        ...set,
        learningLanguageCode: withoutScript(set.learningLanguageCode),
        translatedToLanguageCode: withoutScript(set.translatedToLanguageCode),
        extraData: settings.get(set.setId) ?? [],
      };
    });
    return { setList };
  }

  private async getClipBooks(
    database: DatabaseHandle,
    setStatus: SetStatus,
    termStatuses: readonly VocabularyStatus[],
    sortType = CategorySortType.UNSORTED,
  ) {
    // The inner join drops books without a matching clip, so no book with a count of 0 appears.
    // `firstClip` is there for its effect on `vocabularyText`, not for its value: without it the
    // picture could come from any clip of the book. The last ordering by id keeps books with equal
    // names or counts in a fixed order, so that pages neither repeat nor skip one.
    const query = userQuery
      .selectFrom("wend_set as s")
      .innerJoin("wend_vocabulary as v", "v.setId", "s.setId")
      .where("s.setType", "=", SetType.CLIP_BOOK)
      .where("s.setStatus", "=", setStatus)
      .where("v.vocabularyStatus", "in", termStatuses)
      .where(({ ref }) => isWord(ref("v.vocabularyText")))
      .groupBy("s.setId")
      .select(({ fn }) => [
        "s.setId",
        "s.setName",
        fn.countAll<number>().as("totalCount"),
        // With `min`, SQLite takes the other columns from the same row: the first clip gives the picture.
        fn.min("v.vocabularyLocalId").as("firstClip"),
        "v.vocabularyText",
      ])
      .orderBy(CLIP_BOOK_ORDERS[sortType])
      .orderBy("s.setId");
    const rows = await run(database, query);
    // The totals cover all books found: two books with 3 and 5 clips give a totalCategory of 2 and
    // a totalWord of 8.
    return {
      categoryList: rows.map(
        (row): Category => ({
          // Clips are watched, not reviewed.
          ...NO_LEVELS,
          id: row.setId,
          categoryName: row.setName,
          categoryImage: this.parser.parse(row.vocabularyText).extraFields.image?.[0]?.[0] ?? "",
          totalCount: row.totalCount,
        }),
      ),
      totalCategory: rows.length,
      totalWord: rows.reduce((total, { totalCount }) => total + totalCount, 0),
    };
  }
}

/** The app teaches Chinese as one language, however it is written. */
const withoutScript = (code: string) => (code.startsWith("zh-") ? "zh" : code);
