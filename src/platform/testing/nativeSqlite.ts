/*
 * Runs the SQLite library on Node's own SQLite, so that tests execute real SQL. `stored` maps each
 * path to a database in memory, whose `keeper` holds it open while the app's connections come and
 * go. `prepareAsync` fills a `NativeStatement`, which `runAsync` then executes and whose rows are
 * fetched afterwards.
 */
import { randomUUID } from "node:crypto";
import { DatabaseSync, type SQLInputValue, type StatementSync } from "node:sqlite";
import { Platform } from "react-native";
import { replaceNativeModule } from "./replaceNativeModule";

/** A database in memory lives as long as one connection to it does. */
const stored = new Map<string, { location: string; keeper: DatabaseSync }>();

/** Android makes integers of whole numbers. iOS binds every number as a fraction, as Node does. */
function toInput(value: SQLInputValue): SQLInputValue {
  if (Platform.OS === "ios") return value;
  if (typeof value === "bigint") throw new Error("Unknown type: bigint");
  // On Android 3 is bound as the integer `3n`, while 2.5 and null pass unchanged.
  return Number.isInteger(value) ? BigInt(value as number) : value;
}

class NativeStatement {
  prepared!: StatementSync;
  private rows: unknown[] = [];

  async runAsync(_database: unknown, values: object, blobs: object) {
    // `Object.values` goes through integer keys in ascending order, so values at 0 and 2 and a
    // blob at 1 end up in their right places.
    const params = Object.values<SQLInputValue>({ ...values, ...blobs }).map(toInput);
    this.rows = this.prepared.all(...params);
    // The first row travels with the answer, and `getAllAsync` gives the rest, once. Without rows
    // it is an empty array.
    return { lastInsertRowId: 0, changes: 0, firstRowValues: this.rows.shift() ?? [] };
  }

  getAllAsync = async () => this.rows.splice(0);
  getColumnNamesAsync = async () => this.prepared.columns().map(({ name }) => name);
  async resetAsync() {}
  async finalizeAsync() {}
}

class NativeDatabase {
  private readonly connection: DatabaseSync;

  constructor(path: string) {
    const location = stored.get(path)?.location ?? `file:/${randomUUID()}?vfs=memdb`;
    // The keeper opens first. A second connection to the same path finds its location here and
    // sees the same data.
    if (!stored.has(path)) stored.set(path, { location, keeper: new DatabaseSync(location) });
    // As SQLite comes, unlike Node.
    this.connection = new DatabaseSync(location, { enableForeignKeyConstraints: false });
  }

  async initAsync() {}
  execAsync = async (sql: string) => this.connection.exec(sql);
  closeAsync = async () => this.connection.close();

  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.prepared = this.connection.prepare(sql);
    // Rows come as arrays in the order of the columns, so two columns of the same name don't
    // overwrite each other.
    statement.prepared.setReturnArrays(true);
  }
}

replaceNativeModule("ExpoSQLite", {
  defaultDatabaseDirectory: "/SQLite",
  NativeDatabase,
  NativeStatement,
  async ensureDatabasePathExistsAsync() {},
  async deleteDatabaseAsync(path: string) {
    if (!stored.has(path)) throw new Error(`Database ${path} not found`);
    stored.get(path)?.keeper.close();
    stored.delete(path);
  },
});

/** The plain paths of the databases on the phone. */
export const getDatabasePaths = (): string[] => [...stored.keys()];

// A path that is opened again gets a new random location, and so an empty database.
beforeEach(() => stored.clear());
