import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { assertExists } from "@/core/utils/assertExists";
import { reportFailure } from "@/core/utils/reportFailure";
import { isDamagedDatabase } from "@/platform/database/failures";
import type { DatabaseHandle, DatabasePlatform, SqlValue } from "@/platform/database/types";
import { mendAccount } from "../models/mendRecords";
import { MigrationRunner } from "../schema/MigrationRunner";
import { sharedMigrations } from "../schema/sharedMigrations";
import { userMigrations } from "../schema/userMigrations";
import { rescueDatabase } from "./rescueDatabase";

type Kind = "shared" | "user";

/** Holds the two open databases: the device's own, and that of the signed-in user. */
export class DatabaseFacade {
  sharedDb?: DatabaseHandle;
  userDb?: DatabaseHandle;
  /** SQLite has called the open user database damaged: it must be connected anew. */
  isUserDbSuspect = false;

  constructor(readonly databaseAdapter: DatabasePlatform) {}

  /** It holds only the session and caches, and is small enough to be looked through at every start. */
  async connectSharedDb(name: string): Promise<void> {
    this.sharedDb = this.databaseAdapter.createDatabase();
    if (await isSound(this.sharedDb, name, true)) return;
    await this.sharedDb.close();
    await this.databaseAdapter.deleteDatabase(name);
    await open(this.sharedDb, name);
  }

  /**
   * Looking through a word book takes too long for every start. Where a query has met damage, in this run or an
   * earlier one, a new database takes over what the old one holds. `hasLosses`: not all of it could be read.
   */
  async connectUserDb(name: string): Promise<{ hasLosses: boolean }> {
    const key = `SUSPECT_DATABASE_${name}`;
    this.userDb = watchForDamage(this.databaseAdapter.createDatabase(), () => {
      this.isUserDbSuspect = true;
      void KeyValueStorage.saveString(key, "true");
    });
    const wasSuspect = Boolean(await KeyValueStorage.getString(key).catch(() => undefined));
    let hasLosses = false;
    if (wasSuspect || !(await isSound(this.userDb, name, false))) {
      // Should the app end meanwhile, its next start goes on.
      await KeyValueStorage.saveString(key, "true");
      await this.userDb.close();
      hasLosses = await rescueDatabase(this.databaseAdapter, name);
      await open(this.userDb, name);
      await KeyValueStorage.delete(key);
    }
    this.isUserDbSuspect = false;
    return { hasLosses };
  }

  getDb(kind: Kind): DatabaseHandle {
    return assertExists(kind === "shared" ? this.sharedDb : this.userDb, "No connected databases.");
  }

  /** One that is not open counts as closed: sign-out must not wait for it. */
  async close(kind: Kind): Promise<void> {
    const member = kind === "shared" ? "sharedDb" : "userDb";
    await this[member]?.close();
    this[member] = undefined;
  }

  async checkSharedDb(): Promise<void> {
    const database = assertExists(this.sharedDb, "sharedDb is not yet opened");
    await new MigrationRunner(database, sharedMigrations).run();
  }

  async checkUserDb(): Promise<void> {
    const database = assertExists(this.userDb, "userDb is not yet opened");
    await new MigrationRunner(database, userMigrations).run();
    await mendAccount(database);
  }
}

/** Opens a database. Only a damaged one may be replaced: any other failure is thrown. */
async function isSound(database: DatabaseHandle, name: string, isLookedThrough: boolean): Promise<boolean> {
  try {
    await open(database, name);
    if (isLookedThrough) await assertSound(database);
    return true;
  } catch (failure) {
    if (!isDamagedDatabase(failure)) throw failure;
    reportFailure(failure, "Replacing a damaged database");
    return false;
  }
}

async function open(database: DatabaseHandle, name: string): Promise<void> {
  await database.open(name);
  await database.executeSql("PRAGMA journal_mode = DELETE;");
}

async function assertSound(database: DatabaseHandle): Promise<void> {
  const { rows } = await database.executeSql<{ quick_check: string }>("PRAGMA quick_check(1);");
  const verdict = rows[0]?.quick_check;
  if (verdict !== "ok") throw new Error(`SQLITE_CORRUPT: ${verdict}`);
}

function watchForDamage(database: DatabaseHandle, onDamage: () => void): DatabaseHandle {
  const check = (failure: unknown): never => {
    if (isDamagedDatabase(failure)) onDamage();
    throw failure;
  };
  return {
    ...database,
    executeSql: <Row>(sql: string, params?: readonly SqlValue[]) =>
      database.executeSql<Row>(sql, params).catch(check),
    transaction: (work) => database.transaction(work).catch(check),
  };
}
