// Runs in a worker: only there does a browser offer files that SQLite can read and write at once.
import type initSqlite from "@sqlite.org/sqlite-wasm";
import type { Statement } from "./createHandle";
import { createRowReader } from "./createRowReader";
import { DatabaseInUseError } from "./DatabaseInUseError";
import { gatherWrites, type SyncFile } from "./gatherWrites";
import type { SqlRow, SqlValue } from "./types";

type Sqlite = Awaited<ReturnType<typeof initSqlite>>;
type Pool = Awaited<ReturnType<Sqlite["installOpfsSAHPoolVfs"]>>;
type Database = InstanceType<Pool["OpfsSAHPoolDb"]>;
type PreparedStatement = ReturnType<Database["prepare"]>;

/** Statements in order, each with the place of its text: a download repeats a few long texts thousands of times. */
export interface Batch {
  texts: readonly string[];
  calls: readonly (readonly [text: number, params: readonly SqlValue[]])[];
}

const WASM_PATH: string = require("@sqlite.org/sqlite-wasm/sqlite3.wasm");

// Each open database needs a place for its journal too. The library cannot add places while SQLite waits.
const SPARE_FILES = 8;

// On a reload the browser needs a moment to let go of the page that went.
const LOCK_LIMIT = 2000;

const databases = new Map<number, Database>();
let lastId = 0;
let pool: Pool;
let readRows: ReturnType<typeof createRowReader>;
let takeWriteFailure: () => unknown;

function run(statement: PreparedStatement, params: readonly SqlValue[]): SqlRow[] {
  if (params.length > 0) statement.bind([...params]);
  return readRows(statement);
}

function connect(file: string, id = ++lastId): number {
  const database = new pool.OpfsSAHPoolDb(file);
  database.exec("PRAGMA foreign_keys = ON");
  databases.set(id, database);
  return id;
}

function getDatabase(id: number): Database {
  const database = databases.get(id);
  if (!database) throw new Error("The database is not open.");
  return database;
}

function useDatabase<Result>(id: number, work: (database: Database) => Result): Result {
  const database = getDatabase(id);
  try {
    return work(database);
  } catch (error) {
    const writeFailure = takeWriteFailure();
    if (writeFailure) {
      // Opened anew, the database is what its files say, as after a crash.
      const { filename } = database;
      database.close();
      connect(filename, id);
    }
    // SQLite says only that it could not write; the browser says why.
    throw writeFailure ?? error;
  }
}

/** The places of removed files go to others, into which an open database would still write. */
const isOpen = (file: string) => [...databases.values()].some(({ filename }) => filename === file);

/** Downloaded databases are copied in under their name and version. */
const getCopies = (name: string) => pool.getFileNames().filter((file) => file.startsWith(`/${name}@`));

/** Holds the databases for this tab, as long as its worker lives. */
function lock(): Promise<void> {
  const signal = AbortSignal.timeout(LOCK_LIMIT);
  return new Promise((resolve, reject) => {
    navigator.locks
      .request("tovi-databases", { signal }, () => {
        resolve();
        return new Promise(() => undefined);
      })
      .catch((error) => reject(signal.aborted ? new DatabaseInUseError() : error));
  });
}

async function start(): Promise<void> {
  const [response] = await Promise.all([fetch(WASM_PATH), lock()]);
  if (!response.ok) throw new Error(`SQLite could not be loaded: status ${response.status}.`);
  // After a failed start the library deletes all databases, though another tab may merely have held them.
  const { removeEntry } = FileSystemDirectoryHandle.prototype;
  FileSystemDirectoryHandle.prototype.removeEntry = async function (name, options) {
    if (options?.recursive) throw new Error("The databases must stay.");
    return removeEntry.call(this, name, options);
  };
  // What fails is thrown as well, and the missing second kind of storage is not wanted.
  const sqliteScope = globalThis as unknown as {
    sqlite3ApiConfig: object;
    sqlite3InitModule: typeof initSqlite;
    FileSystemSyncAccessHandle: { prototype: SyncFile };
  };
  sqliteScope.sqlite3ApiConfig = { warn() {}, error() {} };
  takeWriteFailure = gatherWrites(sqliteScope.FileSystemSyncAccessHandle.prototype);
  require("../../../node_modules/@sqlite.org/sqlite-wasm/sqlite-wasm/jswasm/sqlite3.js");
  const options = { wasmBinary: await response.arrayBuffer() };
  const sqlite = await sqliteScope.sqlite3InitModule(options as Parameters<typeof initSqlite>[0]);
  readRows = createRowReader(sqlite);
  pool = await sqlite.installOpfsSAHPoolVfs({ name: "tovi-databases", initialCapacity: SPARE_FILES });
  // Browsers compile SQLite piece by piece, when it is first used: better now, while the page is busy with its own start.
  const trial = new sqlite.oo1.DB(":memory:");
  trial.exec("CREATE TABLE word (id TEXT PRIMARY KEY, text TEXT); SELECT text FROM word WHERE id = '1'");
  trial.close();
}

// At once: the page would send no word before it has gone through all of its own start.
const started = start();
// The page asks, and hears of it.
started.catch(() => {});

const handlers = {
  start: () => started,
  async open(name: string) {
    await pool.reserveMinimumCapacity(pool.getFileCount() + SPARE_FILES);
    return connect(`/${name}`);
  },
  async openFile(name: string, file: File) {
    const copy = `/${name}@${file.lastModified}-${file.size}`;
    if (!pool.getFileNames().includes(copy)) {
      await pool.reserveMinimumCapacity(pool.getFileCount() + SPARE_FILES);
      const bytes = await file.arrayBuffer();
      for (const old of getCopies(name)) if (!isOpen(old)) pool.unlink(old);
      pool.importDb(copy, new Uint8Array(bytes));
    }
    return connect(copy);
  },
  query: (id: number, { sql, params }: Statement) =>
    useDatabase(id, (database) => {
      const prepared = database.prepare(sql);
      try {
        return run(prepared, params);
      } finally {
        prepared.finalize();
      }
    }),
  write: (id: number, { texts, calls }: Batch) =>
    useDatabase(id, (database) => {
      const prepared: PreparedStatement[] = [];
      database.exec("BEGIN IMMEDIATE");
      try {
        for (const [index, params] of calls) {
          prepared[index]?.reset(true);
          prepared[index] ??= database.prepare(texts[index]!);
          run(prepared[index], params);
        }
        for (const statement of prepared) statement.reset();
        database.exec("COMMIT");
      } catch (error) {
        for (const statement of prepared.splice(0)) statement.finalize();
        try {
          database.exec("ROLLBACK");
        } catch {
          // Some failures have already rolled back; the first error is the one to tell.
        }
        throw error;
      } finally {
        for (const statement of prepared) statement.finalize();
      }
    }),
  close(id: number) {
    getDatabase(id).close();
    databases.delete(id);
  },
  remove(name: string) {
    const files = [`/${name}`, `/${name}-journal`, ...getCopies(name)];
    if (files.some(isOpen)) throw new Error(`The database "${name}" is still open.`);
    for (const file of files) pool.unlink(file);
  },
};

export type WorkerHandlers = typeof handlers;

export interface WorkerRequest {
  id: number;
  name: keyof WorkerHandlers;
  args: unknown[];
}

export type WorkerAnswer =
  { id: number; result: unknown } | { id: number; error: { name: string; message: string } };

self.onmessage = async ({ data: { id, name, args } }: MessageEvent<WorkerRequest>) => {
  let answer: WorkerAnswer;
  try {
    answer = { id, result: await (handlers[name] as (...args: unknown[]) => unknown)(...args) };
  } catch (error) {
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    answer = { id, error: { name, message } };
  }
  self.postMessage(answer);
};
