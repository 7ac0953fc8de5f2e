import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { assertExists } from "@/core/utils/assertExists";
import { reportFailure } from "@/core/utils/reportFailure";
import { isDamagedDatabase } from "@/platform/database/failures";
import type { DatabaseHandle, DatabasePlatform, SqlValue } from "@/platform/database/types";
import { MigrationRunner } from "../schema/MigrationRunner";
import { sharedMigrations } from "../schema/sharedMigrations";
import { userMigrations } from "../schema/userMigrations";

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
    await this.connect(this.sharedDb, name, true);
  }

  /**
   * Looking through a word book takes too long for every start: that is done after a query has met damage, in this
   * run or an earlier one.
   */
  async connectUserDb(name: string): Promise<{ wasReplaced: boolean }> {
    const key = `SUSPECT_DATABASE_${name}`;
    this.userDb = watchForDamage(this.databaseAdapter.createDatabase(), () => {
      this.isUserDbSuspect = true;
      void KeyValueStorage.saveString(key, "true");
    });
    const wasSuspect = Boolean(await KeyValueStorage.getString(key).catch(() => undefined));
    const wasReplaced = await this.connect(this.userDb, name, wasSuspect);
    this.isUserDbSuspect = false;
    if (wasSuspect || wasReplaced) await KeyValueStorage.delete(key);
    return { wasReplaced };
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
  }

  /** An empty database takes the place of a damaged one, and of no other. Tells whether that has happened. */
  private async connect(database: DatabaseHandle, name: string, isLookedThrough: boolean): Promise<boolean> {
    try {
      await open(database, name);
      if (isLookedThrough) await assertSound(database);
      return false;
    } catch (failure) {
      if (!isDamagedDatabase(failure)) throw failure;
      reportFailure(failure, "Replacing a damaged database");
    }
    await database.close();
    await this.databaseAdapter.deleteDatabase(name);
    await open(database, name);
    return true;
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
