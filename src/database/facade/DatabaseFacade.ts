import { assertExists } from "@/core/utils/assertExists";
import type { DatabaseHandle, DatabasePlatform } from "@/platform/database/types";
import { MigrationRunner } from "../schema/MigrationRunner";
import { sharedMigrations } from "../schema/sharedMigrations";
import { userMigrations } from "../schema/userMigrations";

type Kind = "shared" | "user";

/** Holds the two open databases: the device's own, and that of the signed-in user. */
export class DatabaseFacade {
  sharedDb?: DatabaseHandle;
  userDb?: DatabaseHandle;

  constructor(readonly databaseAdapter: Pick<DatabasePlatform, "createDatabase">) {}

  connectSharedDb(name: string): Promise<void> {
    this.sharedDb = this.databaseAdapter.createDatabase();
    return connect(this.sharedDb, name);
  }

  connectUserDb(name: string): Promise<void> {
    this.userDb = this.databaseAdapter.createDatabase();
    return connect(this.userDb, name);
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
}

async function connect(database: DatabaseHandle, name: string): Promise<void> {
  await database.open(name);
  await database.executeSql("PRAGMA foreign_keys = ON;");
  await database.executeSql("PRAGMA journal_mode = DELETE;");
}
