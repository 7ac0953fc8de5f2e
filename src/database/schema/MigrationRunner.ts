import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";

/** The statements of each version, the first being version 1. A released version never changes. */
export type Migrations = readonly (readonly string[])[];

export class MigrationRunner {
  constructor(
    private readonly database: DatabaseHandle,
    private readonly migrations: Migrations,
  ) {}

  /** Each version is stored whole with its number, so that the next start goes on where this one stopped. */
  async run(): Promise<void> {
    const current = await this.getDatabaseVersion();
    for (const [index, statements] of this.migrations.entries()) {
      const version = index + 1;
      if (version <= current) continue;
      await this.database.transaction((transaction) => {
        for (const statement of statements) transaction.executeSql(statement);
        this.updateDatabaseVersion(transaction, version);
      });
    }
  }

  async getDatabaseVersion(): Promise<number> {
    const { rows } = await this.database.executeSql<{ user_version: number }>("PRAGMA user_version;");
    return rows[0]?.user_version ?? 0;
  }

  private updateDatabaseVersion(transaction: DatabaseTransaction, version: number): void {
    transaction.executeSql(`PRAGMA user_version = ${version};`);
  }
}
