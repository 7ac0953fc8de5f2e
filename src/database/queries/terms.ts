import { type Expression, type SelectQueryBuilder, type SqlBool, sql } from "kysely";
import { get } from "@/core/config/remoteSettings";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { toOneSpelling } from "@/core/text/toOneSpelling";
import type { UserSchema } from "../schema/UserSchema";
import { listOf, userQuery } from "./query";

/** A choice of terms, from which models take a page, a count or the terms' states. */
export type TermQuery<Row = unknown> = SelectQueryBuilder<UserSchema, "wend_vocabulary_overview", Row>;

export interface TermFilter {
  /** Empty or absent: the terms of all sets. */
  setId?: string;
  /** Absent: the terms under review, which are the active and the starred ones. */
  statuses?: readonly VocabularyStatus[];
  /** "Default wordbook" holds the terms without a category. No name fits an empty list. */
  categoryNames?: readonly string[];
  /** Empty or absent: no limit to certain terms. */
  vocabularyIds?: readonly string[];
  /** Adds the rows that stand for word books and clip books. */
  withMarkers?: boolean;
}

export interface TermPage {
  sortType: VocabularySortType;
  limit: number;
  offset?: number;
}

export const MASTERED_LEVEL = 10;

/** Starred terms are active ones that the learner has marked. */
export const toStatuses = (status: VocabularyStatus = VocabularyStatus.ACTIVE): VocabularyStatus[] =>
  status === VocabularyStatus.ACTIVE ? [VocabularyStatus.ACTIVE, VocabularyStatus.STARED] : [status];

export const KEPT_STATUSES = Object.values(VocabularyStatus).filter(
  (status) => status !== VocabularyStatus.DELETED,
);

const keptSets = userQuery
  .selectFrom("wend_set")
  .select("setId")
  .where("setStatus", "in", [SetStatus.ACTIVE, SetStatus.ARCHIVED]);

export function selectTerms({
  setId,
  statuses = toStatuses(),
  categoryNames,
  vocabularyIds = [],
  withMarkers = false,
}: TermFilter): TermQuery {
  let query: TermQuery = userQuery
    .selectFrom("wend_vocabulary_overview")
    .where("setId", "in", setId ? [setId] : keptSets)
    .where("vocabularyStatus", "in", statuses);
  if (!withMarkers) query = query.where("isWord", "=", 1);
  if (categoryNames) query = query.where("categoryName", "in", listOf(categoryNames));
  return vocabularyIds.length > 0 ? addIdCondition(query, vocabularyIds) : query;
}

/** The clips of all clip books, but for the deleted ones. */
export const selectClips = (): TermQuery =>
  selectTerms({ statuses: KEPT_STATUSES }).where(
    "setId",
    "in",
    keptSets.where("setType", "=", SetType.CLIP_BOOK),
  );

/** For grouping by word book, a group per status. The overview is kept in this order: SQLite need not sort. */
export const PER_BOOK = ["setId", "vocabularyStatus", "categoryName"] as const;

/** Whatever has become of them. */
export const selectByIds = (vocabularyIds: readonly string[]): TermQuery =>
  addIdCondition(userQuery.selectFrom("wend_vocabulary_overview"), vocabularyIds);

export const addIdCondition = (query: TermQuery, vocabularyIds: readonly string[]): TermQuery =>
  query.where(
    "vocabularyLocalId",
    "in",
    userQuery
      .selectFrom("wend_vocabulary")
      .select("vocabularyLocalId")
      .where("vocabularyId", "in", listOf(vocabularyIds)),
  );

/** SQLite knows the case of plain letters only, and phones begin a typed text with a capital: "Ăn" is also "ăn". */
export function getSpellings(typedText: string): string[] {
  const typed = toOneSpelling(typedText);
  const [first = "", ...rest] = typed.toLowerCase();
  const spellings = [typed, first + rest.join(""), first.toUpperCase() + rest.join("")];
  const ignoreKnownCase = (text: string) => text.replace(/[A-Z]/g, (letter) => letter.toLowerCase());
  return [...new Set(spellings.map(ignoreKnownCase))];
}

export function holds(text: Expression<string>, typedText: string) {
  const tests = getSpellings(typedText.replace(/[\\%_]/g, "\\$&")).map(
    (spelling) => sql`${text} LIKE ${`%${spelling}%`} ESCAPE '\\'`,
  );
  return sql<SqlBool>`(${sql.join(tests, sql` OR `)})`;
}

/** Terms that hold the typed text anywhere in their own text or in a meaning. */
export const addTextCondition = (query: TermQuery, typedText: string): TermQuery =>
  query.where(({ ref }) => holds(ref("searchText"), typedText));

/** Learned by reading and listening, or by writing where the learner has not switched that off. */
export const addLearnedCondition = (query: TermQuery): TermQuery =>
  query.where(({ and, eb, or }) =>
    or([
      eb("lastLearnedAt", "is not", null),
      and([eb("lastWrittenAt", "is not", null), eb("writingDisabled", "=", 0)]),
    ]),
  );

/** Mastered in at least one skill. */
export const addMasteredCondition = (query: TermQuery): TermQuery =>
  query.where(({ eb, or }) =>
    or([
      eb("level", ">=", MASTERED_LEVEL),
      eb("writingLevel", ">=", MASTERED_LEVEL),
      eb("speakingLevel", ">=", MASTERED_LEVEL),
    ]),
  );

const HIGHEST_TROUBLE_LEVEL = 3;

/** Still on a low level, though reviewed more often than that: the learner forgets them again and again. */
export const addTroubleCondition = (query: TermQuery): TermQuery =>
  query
    .where("level", "<=", HIGHEST_TROUBLE_LEVEL)
    .where(
      "vocabularyLocalId",
      "in",
      userQuery
        .selectFrom("wend_vocabulary")
        .select("vocabularyLocalId")
        .whereRef("reviewedCount", ">", "level"),
    );

/** `day` is a date such as "2026-05-31", in a zone that lies so many minutes from universal time. */
export const addCreationDayCondition = (query: TermQuery, day: string, utcOffset = 0): TermQuery =>
  query.where(({ ref }) => sql<SqlBool>`date(${ref("createdAt")} + ${utcOffset * 60}, 'unixepoch') = ${day}`);

/** Terms that compare equal stay in the order in which they came, so that no page repeats or misses one. */
export function addVocabularySorting<Row>(
  query: TermQuery<Row>,
  sortType: VocabularySortType,
): TermQuery<Row> {
  const [order, direction] = getOrder(sortType);
  return (order ? query.orderBy(order, direction) : query).orderBy("vocabularyLocalId");
}

function getOrder(sortType: VocabularySortType) {
  const name = get("noIgnoreCase") ? sql`sortName` : sql`sortName COLLATE NOCASE`;
  switch (sortType) {
    case VocabularySortType.RANDOM:
      return [sql`random()`] as const;
    case VocabularySortType.SORT_BY_NAME_ASC:
      return [name] as const;
    case VocabularySortType.SORT_BY_NAME_DESC:
      return [name, "desc"] as const;
    case VocabularySortType.SORT_BY_CREATION_TIME_ASC:
      return ["createdAt"] as const;
    case VocabularySortType.SORT_BY_CREATION_TIME_DESC:
      return ["createdAt", "desc"] as const;
    case VocabularySortType.SORT_BY_UPDATE_TIME_ASC:
      return ["updatedAt"] as const;
    case VocabularySortType.SORT_BY_UPDATE_TIME_DESC:
      return ["updatedAt", "desc"] as const;
    case VocabularySortType.SORT_BY_LEVEL_ASC:
      return ["level"] as const;
    case VocabularySortType.SORT_BY_LEVEL_DESC:
      return ["level", "desc"] as const;
    default:
      return [] as const;
  }
}
