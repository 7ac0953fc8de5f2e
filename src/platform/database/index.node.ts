import { existsSync } from "node:fs";
import { DatabaseSync } from "node:sqlite";
import { fileURLToPath } from "node:url";
import { files } from "../files/index.node";
import { type Connection, checkDatabaseName, createHandle, type Statement } from "./createHandle";
import { toInteger } from "./toInteger";
import type { DatabasePlatform, SqlRow } from "./types";

function connect(location: string): Connection {
  // As on phones and in browsers.
  const database = new DatabaseSync(location, { defensive: false });
  const run = ({ sql, params }: Statement) => database.prepare(sql).all(...params.map(toInteger));
  return {
    query: async (statement) => run(statement).map((row) => ({ ...row }) as SqlRow),
    async write(statements) {
      database.exec("BEGIN IMMEDIATE");
      try {
        const prepared = new Map<string, ReturnType<typeof database.prepare>>();
        for (const { sql, params } of statements) {
          const statement = prepared.get(sql) ?? database.prepare(sql);
          prepared.set(sql, statement);
          statement.run(...params.map(toInteger));
        }
        database.exec("COMMIT");
      } catch (error) {
        if (database.isTransaction) database.exec("ROLLBACK");
        throw error;
      }
    },
    close: async () => database.close(),
  };
}

/** The databases of one device, in memory: closed ones keep their data as long as the process runs. */
export function createDatabasePlatform() {
  // Test files share a process, and so its memory.
  const device = crypto.randomUUID();
  const keepers = new Map<string, DatabaseSync>();
  return {
    createDatabase: () =>
      createHandle({
        async open(name) {
          const location = `file:/${device}/${name}?vfs=memdb`;
          // Memory is freed with the last connection, so one stays open.
          if (!keepers.has(name)) keepers.set(name, new DatabaseSync(location));
          return connect(location);
        },
        async openFile(path) {
          const file = fileURLToPath(await files.getUri(`documents/${path}`));
          if (!existsSync(file)) throw new Error(`There is no database file at "${path}".`);
          return connect(file);
        },
      }),
    async deleteDatabase(name) {
      keepers.get(checkDatabaseName(name))?.close();
      keepers.delete(name);
    },
  } satisfies DatabasePlatform;
}

export const database = createDatabasePlatform();
