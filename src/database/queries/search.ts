import { type Compilable, type Expression, type SqlBool, sql } from "kysely";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { toOneSpelling } from "@/core/text/toOneSpelling";
import type { DatabaseHandle } from "@/platform/database/types";
import { run, userQuery } from "./query";
import {
  addTextCondition,
  addVocabularySorting,
  getSpellings,
  holds,
  type TermPage,
  type TermQuery,
} from "./terms";

/** Thai, Lao, Burmese, Khmer, Chinese and Japanese put no spaces between words, so that the index finds none. */
const UNSPACED = /[\u0e00-\u0eff\u1000-\u109f\u1780-\u17ff\u3040-\u30ff\u3400-\u9fff\uf900-\ufaff]/;
/** What parts words for the full-text index, as a pattern of SQLite's GLOB. */
const BETWEEN_WORDS = "[^0-9a-z\u0080-\u{10ffff}]";
/** A word with more hits than these fills a page sooner by reading the terms in order than by looking up each hit. */
const FEW_HITS = 400;

const toWords = (typed: string) =>
  toOneSpelling(typed)
    .split(/[^0-9a-z\u0080-\uffff]+/i)
    .filter(Boolean);

/** A set's terms, but for the deleted ones, with words that begin like all the typed ones, also in a meaning. */
export function selectFound(setId: string, typedText: string): TermQuery {
  return addSearchCondition(selectKept().where("setId", "=", setId), typedText.trim());
}

/** The local ids of a page of found terms. Those that are called so come before those that only mention it. */
export async function findPage(
  database: DatabaseHandle,
  setId: string,
  typedText: string,
  { sortType, limit, offset = 0 }: TermPage,
): Promise<number[]> {
  const typed = typedText.trim();
  const isCalledSo = holds(sql.ref("sortName"), typed);
  const read = async (query: TermQuery, count: number) => {
    const first = addVocabularySorting(query.select("vocabularyLocalId"), sortType).limit(count);
    return (await run(database, first)).map(({ vocabularyLocalId }) => vocabularyLocalId);
  };
  const wanted = offset + limit;

  const hits = await selectFewHits(database, typed, wanted);
  if (hits) {
    // The plus keeps SQLite from going through the set's index, in place of the few hits.
    const among = selectKept().where("vocabularyLocalId", "in", hits).where(sql`+setId`, "=", setId);
    return (await read(addSearchCondition(among, typed).orderBy(isCalledSo, "desc"), wanted)).slice(offset);
  }
  // Both passes follow the index of names, and end as soon as the page is full.
  const terms = selectKept().where("setId", "=", setId);
  const ids = await read(addSearchCondition(terms.where(isCalledSo), typed), wanted);
  if (ids.length < wanted) {
    const others = addSearchCondition(terms, typed).where(({ not }) => not(isCalledSo));
    ids.push(...(await read(others, wanted - ids.length)));
  }
  return ids.slice(offset);
}

const selectKept = (): TermQuery =>
  userQuery
    .selectFrom("wend_vocabulary_overview")
    .where("vocabularyStatus", "!=", VocabularyStatus.DELETED)
    .where("isWord", "=", 1);

function addSearchCondition(query: TermQuery, typed: string): TermQuery {
  if (UNSPACED.test(typed)) return addTextCondition(query, typed);
  const words = toWords(typed);
  if (words.length === 0) return query.where(sql<SqlBool>`FALSE`);
  const beginsWord = (spelling: string) =>
    sql<SqlBool>`' ' || lower(searchText) GLOB ${`*${BETWEEN_WORDS}${spelling}*`}`;
  // The plain test first: it is many times faster, and rules out most terms.
  return words
    .reduce(addTextCondition, query)
    .where(({ and, or }) => and(words.map((word) => or(getSpellings(word).map(beginsWord)))));
}

/** Whether a text stands there by itself, and not only in longer words: "cá" is no part of "các". */
export function standsAlone(text: Expression<string>, typed: string) {
  const literal = typed.replace(/[*?[]/g, "[$&]");
  const tests = getSpellings(literal).map(
    (spelling) => sql`' ' || lower(${text}) || ' ' GLOB ${`*${BETWEEN_WORDS}${spelling}${BETWEEN_WORDS}*`}`,
  );
  return sql<SqlBool>`(${sql.join(tests, sql` OR `)})`;
}

/** The terms that the full-text indexes know for the longest typed word, unless these are many. */
async function selectFewHits(database: DatabaseHandle, typed: string, wanted: number) {
  const [word = ""] = toWords(typed).sort((a, b) => b.length - a.length);
  if (UNSPACED.test(typed) || word.length < 2) return undefined;
  // For the index, "Ăn" and "ăn" are different words. Quoted, none can be an operator of its language.
  const match = getSpellings(word)
    .map((spelling) => `"${spelling}*"`)
    .join(" OR ");
  const texts = userQuery
    .selectFrom("wend_vocabulary_fts4")
    .select("docid")
    .where("vocabularyText", "match", match);
  const meanings = userQuery
    .selectFrom("wend_definition_fts4")
    .select("docid")
    .where("meaning", "match", match);
  const exists = async (hit: Compilable) => (await run(database, hit)).length > 0;
  // Where the names alone fill the page, the much longer list of meanings need not be opened.
  if ((await exists(texts.limit(1).offset(wanted))) || (await exists(meanings.limit(1).offset(FEW_HITS))))
    return undefined;
  return texts.unionAll(
    userQuery
      .selectFrom("wend_definition as d")
      .innerJoin("wend_vocabulary as v", "v.vocabularyId", "d.vocabularyId")
      .select("v.vocabularyLocalId as docid")
      .where("d.definitionLocalId", "in", meanings)
      .where("d.definitionStatus", "=", DefinitionStatus.ACTIVE),
  );
}
