import { isDamagedDatabase } from "@/platform/database/failures";
import type { DatabaseHandle, DatabasePlatform, SqlRow } from "@/platform/database/types";
import { FieldState } from "../rows/FieldState";
import { getNow } from "../rows/getNow";
import { rebuildSearchIndexes } from "../rows/searchIndexes";
import { definitions, sets, speakings, users, vocabulary, writings } from "../rows/trackedTables";
import { MigrationRunner } from "../schema/MigrationRunner";
import { userMigrations } from "../schema/userMigrations";
import { TableName } from "./TableName";

/** Follows from the other tables, or from a download that begins anew. */
const DERIVED: ReadonlySet<string> = new Set([
  TableName.VOCABULARY_OVERVIEW,
  TableName.WORD_BOOK_OVERVIEW,
  TableName.REVIEW_COUNT,
  TableName.INCOMPATIBLE_SET,
  TableName.INCOMPATIBLE_VOCABULARY,
  TableName.LAST_SECOND,
]);
const PAGE = 2000;
/** No table has as many rows. */
const MOST_ROWS = 1e9;

/** What the database says of itself once everything has been copied into it. */
enum Mark {
  NONE = 0,
  WHOLE = 1,
  PARTIAL = 2,
}

/**
 * Puts a sound database in the place of a learner's damaged one, with every row that can still be read. Whenever the
 * app may end, one of the two files holds them all, and the next call goes on. Tells whether anything is lost.
 */
export async function rescueDatabase(platform: DatabasePlatform, name: string): Promise<boolean> {
  const copyName = `${name}-copy`;
  let mark = await readMark(platform, copyName);
  if (mark === Mark.NONE) mark = await copy(platform, name, copyName);
  await copy(platform, copyName, name);
  await platform.deleteDatabase(copyName);
  return mark === Mark.PARTIAL;
}

async function readMark(platform: DatabasePlatform, name: string): Promise<Mark> {
  const database = platform.createDatabase();
  try {
    await database.open(name);
    const { rows } = await database.executeSql<{ application_id: Mark }>("PRAGMA application_id");
    return rows[0]?.application_id ?? Mark.NONE;
  } catch (failure) {
    if (!isDamagedDatabase(failure)) throw failure;
    return Mark.NONE;
  } finally {
    await database.close();
  }
}

async function copy(platform: DatabasePlatform, from: string, to: string): Promise<Mark> {
  const source = platform.createDatabase();
  const target = platform.createDatabase();
  await platform.deleteDatabase(to);
  try {
    await target.open(to);
    await new MigrationRunner(target, userMigrations).run();
    // A word stays when its set is lost: the download brings that.
    await target.executeSql("PRAGMA foreign_keys = OFF");
    const damagedTables = await copyTables(source, from, target);
    const mark = damagedTables.size > 0 ? Mark.PARTIAL : Mark.WHOLE;
    await complete(target, damagedTables, mark);
    return mark;
  } finally {
    await source.close();
    await target.close();
  }
}

/** Gives the tables of which something could not be read. */
async function copyTables(
  source: DatabaseHandle,
  name: string,
  target: DatabaseHandle,
): Promise<ReadonlySet<string>> {
  const list = "SELECT name, sql FROM sqlite_master WHERE type = 'table'";
  const { rows: tables } = await target.executeSql<{ name: string; sql: string }>(list);
  const own = tables.filter(
    ({ name, sql }) => sql.startsWith("CREATE TABLE") && !name.includes("_fts4_") && !DERIVED.has(name),
  );
  const readable = await unlessDamaged(async () => {
    await source.open(name);
    // Otherwise SQLite reads nothing of a file in which the description of one table or index is damaged.
    await source.executeSql("PRAGMA writable_schema = ON");
    return (await source.executeSql<{ name: string }>(list)).rows;
  });
  const known = new Set(readable?.map((table) => table.name));
  const version = readable && (await new MigrationRunner(source, userMigrations).getDatabaseVersion());
  const damaged = new Set<string>();
  for (const { name, sql } of own) {
    const store = (rows: readonly SqlRow[]) => insertRows(target, name, rows);
    const read = sql.endsWith("WITHOUT ROWID") ? readWhole : readInParts;
    // An older version of the app, which had fewer tables, may have left the file.
    const isWhole = known.has(name)
      ? await read(source, name, store)
      : version && version < userMigrations.length;
    if (!isWhole) damaged.add(name);
  }
  return damaged;
}

type Store = (rows: readonly SqlRow[]) => Promise<void>;

async function readWhole(source: DatabaseHandle, table: string, store: Store): Promise<boolean> {
  const result = await unlessDamaged(() => source.executeSql(`SELECT * FROM ${table}`));
  if (result) await store(result.rows);
  return result !== undefined;
}

/** Goes around what cannot be read. Indexes may be what is damaged, so none is used. */
async function readInParts(source: DatabaseHandle, table: string, store: Store): Promise<boolean> {
  const query = `SELECT rowid AS place, * FROM ${table} NOT INDEXED WHERE rowid > ? ORDER BY rowid LIMIT ?`;
  const read = async (place: number, limit: number) =>
    (await unlessDamaged(() => source.executeSql(query, [place, limit])))?.rows;
  let isWhole = true;
  let limit = PAGE;
  for (let place = 0; place < MOST_ROWS; ) {
    const rows = await read(place, limit);
    if (rows?.length === 0) break;
    if (rows) {
      place = Number(rows.at(-1)?.place);
      await store(rows.map(({ place: _, ...row }) => row));
      limit = Math.min(4 * limit, PAGE);
    } else if (limit > 1) {
      limit = Math.ceil(limit / 8);
    } else {
      isWhole = false;
      place = await findEnd(place, async (next) => (await read(next, 1)) !== undefined);
    }
  }
  return isWhole;
}

/**
 * Where a damaged spot ends that begins at `start`. One page of the file may hide twenty rows or twenty thousand, so
 * it looks further ahead each time, then closes in on the end.
 */
async function findEnd(start: number, isReadable: (place: number) => Promise<boolean>): Promise<number> {
  let damaged = start;
  let readable = start + 1;
  while (readable < MOST_ROWS && !(await isReadable(readable))) {
    damaged = readable;
    readable += Math.ceil((readable - start) / 4);
  }
  while (readable - damaged > 1) {
    const middle = Math.floor((damaged + readable) / 2);
    if (await isReadable(middle)) readable = middle;
    else damaged = middle;
  }
  return readable;
}

async function unlessDamaged<Result>(read: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await read();
  } catch (failure) {
    if (isDamagedDatabase(failure) || /no such (table|column)/.test(String(failure))) return undefined;
    throw failure;
  }
}

/** One statement for all of them: phones take long to hand over many. */
async function insertRows(target: DatabaseHandle, table: string, rows: readonly SqlRow[]): Promise<void> {
  if (!rows[0]) return;
  const names = Object.keys(rows[0]);
  const values = names.map((name) => `json_extract(value, '$.${name}')`);
  await target.executeSql(
    `INSERT OR IGNORE INTO ${table} (${names.join(", ")}) SELECT ${values.join(", ")} FROM json_each(?)`,
    [JSON.stringify(rows)],
  );
}

async function complete(
  target: DatabaseHandle,
  damagedTables: ReadonlySet<string>,
  mark: Mark,
): Promise<void> {
  const now = getNow();
  await target.transaction((transaction) => {
    for (const { table, key, dirtyTable } of [users, sets, vocabulary, definitions, writings, speakings]) {
      // Nobody knows any more what waits to be sent: better to send a record in vain than to lose a change.
      if (damagedTables.has(dirtyTable))
        transaction.executeSql(
          `INSERT OR IGNORE INTO ${dirtyTable} (${key}, fieldName, createdAt, updatedAt, fieldState)
           SELECT ${key}, '*', ?, ?, ? FROM ${table.name}
           WHERE lastSyncedAt IS NULL OR updatedAt > lastSyncedAt`,
          [now, now, FieldState.TO_BE_SYNCED],
        );
      transaction.executeSql(
        `DELETE FROM ${dirtyTable} WHERE ${key} NOT IN (SELECT ${key} FROM ${table.name})`,
      );
    }
    // So the next download begins anew, and brings what is missing.
    for (const table of [TableName.SET, TableName.VOCABULARY])
      transaction.executeSql(`UPDATE ${table} SET lastSyncedAt = NULL`);
    rebuildSearchIndexes(transaction);
    transaction.executeSql(
      "INSERT INTO wend_vocabulary_overview SELECT * FROM wend_vocabulary_overview_source",
    );
    transaction.executeSql(`PRAGMA application_id = ${mark}`);
  });
}
