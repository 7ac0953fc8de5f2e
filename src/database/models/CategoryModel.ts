import { sql } from "kysely";
import { baseConstants } from "@/core/config/baseConstants";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { compareNames } from "@/core/text/compareNames";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DatabaseHandle } from "@/platform/database/types";
import type { CategoryMiniResolver, CategoryResolver } from "@/validation/entities";
import { isCategoryMarker } from "../queries/conditions";
import { listOf, run, userQuery } from "../queries/query";
import { selectTerms, toStatuses } from "../queries/terms";
import { defaultCategoryImage } from "./defaultCategoryImage";
import { LEVEL_COUNTS, NO_LEVELS } from "./levelCounts";

export type Category = Resolved<CategoryResolver>;
export type CategoryMini = Resolved<CategoryMiniResolver>;

export interface CategoryMarker {
  vocabularyId: string;
  vocabularyStatus: VocabularyStatus;
  categoryName: string;
  categoryImage: string;
}

const DEFAULT_NAME = baseConstants.defaultCategoryName;
const SUMS = ["totalCount", "challengePoint", ...LEVEL_COUNTS] as const;

/** A word book before its picture is looked up. */
type Book = Record<(typeof SUMS)[number], number> & { categoryName: string; createdAt: number };

const compareBooks = (a: Book, b: Book) => compareNames(a.categoryName, b.categoryName);

const COMPARISONS: Record<CategorySortType, (a: Book, b: Book) => number> = {
  [CategorySortType.UNSORTED]: () => 0,
  [CategorySortType.SORT_BY_NAME_ASC]: compareBooks,
  [CategorySortType.SORT_BY_NAME_DESC]: (a, b) => compareBooks(b, a),
  [CategorySortType.SORT_BY_COUNT_ASC]: (a, b) => a.totalCount - b.totalCount,
  [CategorySortType.SORT_BY_COUNT_DESC]: (a, b) => b.totalCount - a.totalCount,
  [CategorySortType.SORT_BY_CREATION_TIME_ASC]: (a, b) => a.createdAt - b.createdAt,
  [CategorySortType.SORT_BY_CREATION_TIME_DESC]: (a, b) => b.createdAt - a.createdAt,
};

/** The set that holds the markers of a learner's word books, whatever language these belong to. */
export const getCategorySetId = (setId: string): string => `${setId.split("_", 1)[0]}_en_category`;

/**
 * The word books. They have no table: one exists through its terms and through a marker in the learner's category
 * set, by which an empty one is known too.
 */
export class CategoryModel {
  async checkHasAnyCategory(database: DatabaseHandle): Promise<{ hasAny: boolean }> {
    const query = userQuery.selectFrom("wend_vocabulary_overview").select("vocabularyLocalId").limit(1);
    return { hasAny: (await run(database, query)).length > 0 };
  }

  /** The markers of word books in this set, of every status. */
  async getAllLangCategory(database: DatabaseHandle, setId: string): Promise<CategoryMarker[]> {
    const query = userQuery
      .selectFrom("wend_vocabulary as v")
      .leftJoin("wend_vocabulary_category as c", "c.vocabularyId", "v.vocabularyId")
      .where(({ ref }) => isCategoryMarker(ref("v.vocabularyId")))
      // The pluses keep SQLite to the few markers: it would rather go through all terms.
      .where(sql`+v.setId`, "=", setId)
      .orderBy(sql`+v.vocabularyLocalId`)
      .select(["v.vocabularyId", "v.vocabularyStatus", "c.categoryName", "c.categoryImage"]);
    return (await run(database, query)).map((marker) => ({
      ...marker,
      categoryName: marker.categoryName ?? DEFAULT_NAME,
      categoryImage: marker.categoryImage || defaultCategoryImage,
    }));
  }

  /** A page of the set's word books with terms of this status, and of the empty ones. */
  async getCategoryListByVocabularyStatus(
    database: DatabaseHandle,
    setId: string,
    vocabularyStatus: VocabularyStatus,
    { sortType, limit, offset = 0 }: { sortType: CategorySortType; limit: number; offset?: number },
  ): Promise<{ categoryList: Category[]; totalCategory: number; totalWord: number }> {
    const all = await readBooks(database, setId, vocabularyStatus);
    const page = all.sort(COMPARISONS[sortType]).slice(offset, offset + limit);
    return {
      categoryList: await completeBooks(database, page),
      totalCategory: all.length,
      totalWord: all.reduce((total, { totalCount }) => total + totalCount, 0),
    };
  }

  async getCategoryByName(
    database: DatabaseHandle,
    setId: string,
    vocabularyStatus: VocabularyStatus,
    categoryName: string,
  ): Promise<{ categoryList: Category[] }> {
    const found = await readBooks(database, setId, vocabularyStatus, [categoryName]);
    return { categoryList: await completeBooks(database, found) };
  }

  /** By the name of a word book, a number that rises whenever one of its words in this set changes, comes or goes. */
  async getRevisions(database: DatabaseHandle, setId: string): Promise<Map<string, number>> {
    const query = userQuery
      .selectFrom("wend_word_book_overview")
      .where("setId", "=", setId)
      .groupBy("categoryName")
      .select(({ fn }) => ["categoryName", fn.sum<number>("revision").as("revision")]);
    return new Map(
      (await run(database, query)).map(({ categoryName, revision }) => [categoryName, revision]),
    );
  }

  async hasCategory(
    database: DatabaseHandle,
    setId: string,
    vocabularyStatus: VocabularyStatus,
    categoryName: string,
  ): Promise<boolean> {
    const filter = { setId, statuses: toStatuses(vocabularyStatus), categoryNames: [categoryName] };
    const query = selectTerms({ ...filter, withMarkers: true })
      .select("vocabularyLocalId")
      .limit(1);
    return (await run(database, query)).length > 0;
  }

  /** The names of all word books that hold a term or a marker of these statuses in the set. */
  getNames = readNames;

  /** The picture of a word book, if it has one. */
  async getCategory(
    database: DatabaseHandle,
    categoryName: string,
  ): Promise<{ categoryList: CategoryMini[] }> {
    const categoryImage = (await readImages(database, [categoryName])).get(categoryName);
    return { categoryList: categoryImage ? [{ categoryName, categoryImage }] : [] };
  }

  /** The word books of the set that begin with the typed text, then all other ones of the learner. */
  async getCategoryNameSuggestions(
    database: DatabaseHandle,
    setId: string,
    prefix: string,
    limit: number,
    offset = 0,
  ): Promise<{ categoryNames: string[]; categoryImages: string[] }> {
    const typed = prefix.toLowerCase();
    const own = (await readNames(database, setId)).filter(
      (name) => !typed || (name !== DEFAULT_NAME && name.toLowerCase().startsWith(typed)),
    );
    const names = new Set([...own, ...(await readNames(database, getCategorySetId(setId)))]);
    const categoryNames = [...names].slice(offset, offset + limit);
    const images = await readImages(database, categoryNames);
    return { categoryNames, categoryImages: categoryNames.map((name) => images.get(name) ?? "") };
  }
}

/** The word books with terms of this status in the set, and those that only their markers tell of. */
async function readBooks(
  database: DatabaseHandle,
  setId: string,
  vocabularyStatus: VocabularyStatus,
  categoryNames?: readonly string[],
): Promise<Book[]> {
  const statuses = toStatuses(vocabularyStatus);
  const sums = selectFilledBooks(setId, statuses)
    .$if(categoryNames !== undefined, (query) =>
      query.where("categoryName", "in", listOf(categoryNames ?? [])),
    )
    .groupBy("categoryName")
    .select(({ fn }) => [
      "categoryName",
      fn.min("createdAt").as("createdAt"),
      ...SUMS.map((name) => fn.sum<number>(name).as(name)),
    ]);
  const markers = selectTerms({ setId: getCategorySetId(setId), statuses, categoryNames, withMarkers: true })
    .where("isWord", "=", 0)
    .where("categoryName", "!=", DEFAULT_NAME)
    .select(["categoryName", "createdAt"]);
  const books = new Map<string, Book>((await run(database, sums)).map((book) => [book.categoryName, book]));
  for (const { categoryName, createdAt } of await run(database, markers)) {
    const book = books.get(categoryName) ?? {
      categoryName,
      createdAt,
      totalCount: 0,
      challengePoint: 0,
      ...NO_LEVELS,
    };
    books.set(categoryName, { ...book, createdAt: Math.min(book.createdAt, createdAt) });
  }
  return [...books.values()];
}

const selectFilledBooks = (setId: string, statuses: readonly VocabularyStatus[]) =>
  userQuery
    .selectFrom("wend_word_book_overview")
    .where("setId", "=", setId)
    .where("vocabularyStatus", "in", statuses)
    .where("totalCount", ">", 0);

async function completeBooks(database: DatabaseHandle, books: readonly Book[]): Promise<Category[]> {
  const images = await readImages(
    database,
    books.map(({ categoryName }) => categoryName),
  );
  return books.map((book) => ({
    ...book,
    categoryImage: images.get(book.categoryName) ?? "",
    createdAt: new Date(book.createdAt * 1000),
  }));
}

/** The names of a set's word books, the default one first. */
async function readNames(
  database: DatabaseHandle,
  setId: string,
  statuses?: readonly VocabularyStatus[],
): Promise<string[]> {
  const query = selectTerms({ setId, statuses, withMarkers: true }).select("categoryName").distinct();
  const names = (await run(database, query)).map(({ categoryName }) => categoryName).sort();
  return names.includes(DEFAULT_NAME)
    ? [DEFAULT_NAME, ...names.filter((name) => name !== DEFAULT_NAME)]
    : names;
}

/** The picture that the learner chose is the marker's: terms may keep an earlier one, or have come with their own. */
async function readImages(
  database: DatabaseHandle,
  categoryNames: readonly string[],
): Promise<Map<string, string>> {
  const markers = userQuery
    .selectFrom("wend_vocabulary as v")
    // In this order: a word book has one marker, and thousands of terms.
    .crossJoin("wend_vocabulary_category as c")
    .whereRef("c.vocabularyId", "=", "v.vocabularyId")
    .where(({ ref }) => isCategoryMarker(ref("v.vocabularyId")))
    .where("v.vocabularyStatus", "!=", VocabularyStatus.DELETED)
    .where("c.categoryName", "in", listOf(categoryNames))
    .where("c.categoryImage", ">", "")
    .select(["c.categoryName", "c.categoryImage"]);
  const chosen = await run(database, markers);
  const images = new Map(
    chosen.map(({ categoryName, categoryImage }) => [categoryName, categoryImage ?? ""]),
  );
  const others = categoryNames.filter((name) => !images.has(name));
  if (others.length === 0) return images;
  // For one word book at a time, SQLite takes the last entry of its index and reads no other.
  const { rows } = await database.executeSql<{ name: string; image: string | null }>(
    `SELECT value AS name, (SELECT max(categoryImage) FROM wend_vocabulary_category WHERE categoryName = value) AS image
     FROM json_each(?)`,
    [JSON.stringify(others)],
  );
  for (const { name, image } of rows) if (image) images.set(name, image);
  return images;
}
