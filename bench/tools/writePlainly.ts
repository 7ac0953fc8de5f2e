import { DatabaseSync, type SQLInputValue } from "node:sqlite";
import { TableName } from "@/database/facade/TableName";
import { userMigrations } from "@/database/schema/userMigrations";
import type { DatabaseHandle, SqlRow, SqlValue } from "@/platform/database/types";

/** Node would store whole numbers as 1.0, unlike the app. */
const toInput = (value: SqlValue): SQLInputValue =>
  typeof value === "number" && Number.isSafeInteger(value) ? BigInt(value) : value;

const OF_TERMS = "vocabularyId IN (SELECT value FROM json_each(?))";
const PARTS = [
  TableName.VOCABULARY,
  TableName.DEFINITION,
  TableName.VOCABULARY_CATEGORY,
  TableName.VOCABULARY_WRITING,
  TableName.VOCABULARY_SPEAKING,
  TableName.VOCABULARY_LOCAL_DATA,
];
/** How to read all that the app keeps of some terms, by the table that it goes into. */
const SOURCES: Record<string, string> = {
  ...Object.fromEntries(PARTS.map((table) => [table, `SELECT * FROM ${table} WHERE ${OF_TERMS}`])),
  [TableName.VOCABULARY_FTS4]: `SELECT vocabularyLocalId AS docid, vocabularyText FROM wend_vocabulary WHERE ${OF_TERMS} ORDER BY 1`,
  [TableName.DEFINITION_FTS4]: `SELECT definitionLocalId AS docid, meaning FROM wend_definition WHERE ${OF_TERMS} ORDER BY 1`,
  [TableName.VOCABULARY_OVERVIEW]: `SELECT o.* FROM wend_vocabulary JOIN wend_vocabulary_overview AS o USING (vocabularyLocalId) WHERE ${OF_TERMS}`,
};

function insert(driver: DatabaseSync, table: string, rows: readonly SqlRow[]): void {
  if (!rows[0]) return;
  const columns = Object.keys(rows[0]);
  const statement = driver.prepare(`INSERT INTO ${table} (${columns}) VALUES (${columns.map(() => "?")})`);
  for (const row of rows) statement.run(...Object.values(row).map(toInput));
}

/** The app's own tables, with the sets of `source` and no terms. */
export async function createPlainDatabase(source: DatabaseHandle): Promise<DatabaseSync> {
  const driver = new DatabaseSync(`file:/${crypto.randomUUID()}?vfs=memdb`);
  for (const statement of userMigrations.flat()) driver.exec(statement);
  insert(driver, TableName.SET, (await source.executeSql("SELECT * FROM wend_set")).rows);
  return driver;
}

/**
 * The least that storing these terms can take, in milliseconds: their finished rows are copied with plain
 * statements in one transaction. It knows nothing of how the app writes, so a wasteful way shows against it.
 */
export async function writePlainly(
  driver: DatabaseSync,
  source: DatabaseHandle,
  terms: readonly { vocabularyId: string }[],
): Promise<number> {
  const ids = JSON.stringify(terms.map(({ vocabularyId }) => vocabularyId));
  const tables: [string, SqlRow[]][] = [];
  for (const [table, sql] of Object.entries(SOURCES))
    tables.push([table, (await source.executeSql(sql, [ids])).rows]);
  const start = performance.now();
  driver.exec("BEGIN IMMEDIATE");
  for (const [table, rows] of tables) insert(driver, table, rows);
  driver.exec("COMMIT");
  return performance.now() - start;
}
