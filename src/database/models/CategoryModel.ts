import { sql } from "kysely";
import { baseConstants } from "@/core/config/baseConstants";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DatabaseHandle } from "@/platform/database/types";
import type { CategoryMiniResolver, CategoryResolver } from "@/validation/entities";
import { isCategoryMarker } from "../queries/conditions";
import { listOf, run, userQuery } from "../queries/query";
import { PER_BOOK, selectTerms, toStatuses } from "../queries/terms";
import { groupRows } from "../rows/groupRows";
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

const DEFAULT_NAME = baseConstants.nameCateDefault;
/** A word book before its levels are counted, which takes longer. */
interface Book {
  categoryName: string;
  totalCount: number;
  createdAt: number;
}

const compareNames = (a: Book, b: Book) =>
  a.categoryName.localeCompare(b.categoryName, undefined, { sensitivity: "base" });

const COMPARISONS: Record<CategorySortType, (a: Book, b: Book) => number> = {
  [CategorySortType.UNSORTED]: () => 0,
  [CategorySortType.SORT_BY_NAME_ASC]: compareNames,
  [CategorySortType.SORT_BY_NAME_DESC]: (a, b) => compareNames(b, a),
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
      .where("v.setId", "=", setId)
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
      categoryList: await completeBooks(database, setId, vocabularyStatus, page),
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
    return { categoryList: await completeBooks(database, setId, vocabularyStatus, found) };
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
  const filter = { statuses: toStatuses(vocabularyStatus), categoryNames };
  const counts = selectTerms({ ...filter, setId })
    .groupBy(PER_BOOK)
    .select(({ fn }) => [
      "categoryName",
      fn.countAll<number>().as("totalCount"),
      fn.min("createdAt").as("createdAt"),
    ]);
  const markers = selectTerms({ ...filter, setId: getCategorySetId(setId), withMarkers: true })
    .where("isWord", "=", 0)
    .where("categoryName", "!=", DEFAULT_NAME)
    .select(["categoryName", "createdAt", sql<number>`0`.as("totalCount")]);
  const books = new Map<string, Book>();
  for (const found of [...(await run(database, counts)), ...(await run(database, markers))]) {
    const known = books.get(found.categoryName) ?? { totalCount: 0, createdAt: Infinity };
    books.set(found.categoryName, {
      categoryName: found.categoryName,
      totalCount: known.totalCount + found.totalCount,
      createdAt: Math.min(known.createdAt, found.createdAt),
    });
  }
  return [...books.values()];
}

async function completeBooks(
  database: DatabaseHandle,
  setId: string,
  vocabularyStatus: VocabularyStatus,
  books: readonly Book[],
): Promise<Category[]> {
  const categoryNames = books.map(({ categoryName }) => categoryName);
  const levels = selectTerms({ setId, statuses: toStatuses(vocabularyStatus), categoryNames })
    .groupBy(PER_BOOK)
    .select(({ fn }) => [
      "categoryName",
      fn.sum<number>("challengePoint").as("challengePoint"),
      ...LEVEL_COUNTS,
    ]);
  const levelsOf = groupRows(await run(database, levels), ({ categoryName }) => categoryName);
  const images = await readImages(database, categoryNames);
  return books.map(({ categoryName, totalCount, createdAt }) => {
    const counts = { challengePoint: 0, ...NO_LEVELS };
    for (const group of levelsOf.get(categoryName) ?? []) {
      for (const name of Object.keys(counts) as (keyof typeof counts)[]) counts[name] += group[name];
    }
    return {
      categoryName,
      categoryImage: images.get(categoryName) ?? "",
      totalCount,
      createdAt: new Date(createdAt * 1000),
      ...counts,
    };
  });
}

/** The names of a set's word books, the default one first. */
async function readNames(database: DatabaseHandle, setId: string): Promise<string[]> {
  const query = selectTerms({ setId, withMarkers: true }).select("categoryName").distinct();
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
  const query = userQuery
    .selectFrom("wend_vocabulary_category")
    .where("categoryName", "in", listOf(categoryNames))
    .where("categoryImage", ">", "")
    .groupBy("categoryName")
    .select(({ fn }) => ["categoryName", fn.max("categoryImage").as("categoryImage")]);
  const markers = userQuery
    .selectFrom("wend_vocabulary as v")
    .innerJoin("wend_vocabulary_category as c", "c.vocabularyId", "v.vocabularyId")
    .where(({ ref }) => isCategoryMarker(ref("v.vocabularyId")))
    .where("v.vocabularyStatus", "!=", VocabularyStatus.DELETED)
    .select(["c.categoryName", "c.categoryImage"]);
  const chosen = (await run(database, markers)).filter(({ categoryImage }) => categoryImage);
  const rows = [...(await run(database, query)), ...chosen];
  return new Map(rows.map(({ categoryName, categoryImage }) => [categoryName, categoryImage ?? ""]));
}
