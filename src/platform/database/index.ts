import { Directory, File, Paths } from "expo-file-system";
import {
  deleteDatabaseAsync,
  openDatabaseAsync,
  type SQLiteBindValue,
  type SQLiteStatement,
} from "expo-sqlite";
import { Platform } from "react-native";
import { resolvePath } from "../files/resolvePath";
import { type Connection, checkDatabaseName, createHandle, type Statement } from "./createHandle";
import { toInteger } from "./toInteger";
import type { DatabasePlatform, SqlRow } from "./types";

/** Android tells whole numbers by itself. iOS takes them as `bigint`, which the library's types don't say. */
const toParams = (params: Statement["params"]) =>
  (Platform.OS === "ios" ? params.map(toInteger) : [...params]) as SQLiteBindValue[];

async function connect(name: string, directory?: string): Promise<Connection> {
  // Handles that shared a connection would also share their transactions.
  const database = await openDatabaseAsync(name, { useNewConnection: true }, directory);
  await database.execAsync("PRAGMA busy_timeout = 5000; PRAGMA foreign_keys = ON;");

  async function runAll(statements: readonly Statement[]) {
    const prepared = new Map<string, SQLiteStatement>();
    try {
      for (const { sql, params } of statements) {
        const statement = prepared.get(sql) ?? (await database.prepareAsync(sql));
        prepared.set(sql, statement);
        const result = await statement.executeAsync(toParams(params));
        await result.resetAsync();
      }
    } finally {
      // A failed statement tells its error once more when it is let go.
      for (const statement of prepared.values()) await statement.finalizeAsync().catch(() => undefined);
    }
  }

  return {
    query: ({ sql, params }) => database.getAllAsync<SqlRow>(sql, toParams(params)),
    async write(statements) {
      await database.execAsync("BEGIN IMMEDIATE");
      try {
        await runAll(statements);
        await database.execAsync("COMMIT");
      } catch (error) {
        // Some failures have already rolled back; the first error is the one to tell.
        await database.execAsync("ROLLBACK").catch(() => undefined);
        throw error;
      }
    },
    close: () => database.closeAsync(),
  };
}

export const database = {
  createDatabase: () =>
    createHandle({
      open: (name) => connect(name),
      async openFile(path) {
        const folders = resolvePath(`documents/${path}`).segments;
        const name = folders.pop()!;
        const folder = new Directory(Paths.document, ...folders);
        // SQLite would create a missing file, and every look-up in it would find nothing.
        if (!new File(folder, name).exists) throw new Error(`There is no database file at "${path}".`);
        return connect(name, decodeURIComponent(folder.uri.replace(/^file:\/\//, "")));
      },
    }),
  async deleteDatabase(name) {
    try {
      await deleteDatabaseAsync(checkDatabaseName(name));
    } catch (error) {
      if (!/not found/i.test(String(error))) throw error;
    }
  },
} satisfies DatabasePlatform;
