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
    // A new database is ready much sooner when it is made in one piece.
    if (current === 0 && (await this.isMade())) return;
    for (let version = current + 1; version <= this.migrations.length; version++) {
      await this.database.transaction((transaction) => this.migrate(transaction, version));
    }
  }

  async getDatabaseVersion(): Promise<number> {
    const { rows } = await this.database.executeSql<{ user_version: number }>("PRAGMA user_version;");
    return rows[0]?.user_version ?? 0;
  }

  private isMade(): Promise<boolean> {
    const making = this.database.transaction((transaction) => {
      for (const index of this.migrations.keys()) this.migrate(transaction, index + 1);
    });
    return making.then(
      () => true,
      () => false,
    );
  }

  private migrate(transaction: DatabaseTransaction, version: number): void {
    for (const statement of this.migrations[version - 1] ?? []) transaction.executeSql(statement);
    transaction.executeSql(`PRAGMA user_version = ${version};`);
  }
}
