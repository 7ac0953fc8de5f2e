import { type Expression, type SqlBool, sql } from "kysely";

// Some terms stand for a word book or a clip book, and are no words. Unlike LIKE, GLOB takes "_" and case as they
// are.

export const isCategoryMarker = (text: Expression<string>) => sql<SqlBool>`${text} GLOB 'category_*'`;
export const isWord = (text: Expression<string>) =>
  sql<SqlBool>`${text} NOT GLOB 'category_*' AND ${text} NOT GLOB 'clipbook_*'`;
