import { type SelectQueryBuilder, type SqlBool, sql } from "kysely";
import { get } from "@/core/config/remoteSettings";
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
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

export interface Page {
  sortType: VocabularySortType;
  limit: number;
  offset?: number;
}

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
  if (vocabularyIds.length > 0) query = query.where("vocabularyLocalId", "in", toLocalIds(vocabularyIds));
  return query;
}

const toLocalIds = (vocabularyIds: readonly string[]) =>
  userQuery
    .selectFrom("wend_vocabulary")
    .select("vocabularyLocalId")
    .where("vocabularyId", "in", listOf(vocabularyIds));

/** Terms that hold the typed text anywhere in their own text or in a meaning. */
export function addTextCondition(query: TermQuery, typedText: string): TermQuery {
  const pattern = `%${typedText.replace(/[\\%_]/g, "\\$&")}%`;
  return query.where(({ ref }) => sql<SqlBool>`${ref("searchText")} LIKE ${pattern} ESCAPE '\\'`);
}

/** Learned by reading and listening, or by writing where the learner has not switched that off. */
export const addLearnedCondition = (query: TermQuery): TermQuery =>
  query.where(({ and, eb, or }) =>
    or([
      eb("lastLearnedAt", "is not", null),
      and([eb("lastWrittenAt", "is not", null), eb("writingDisabled", "=", 0)]),
    ]),
  );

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
