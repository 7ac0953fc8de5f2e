/*
 * Wraps one synchronous SQLite connection for the storage classes. Reads and writes with values go
 * through statements that are prepared once and kept by their SQL text.
 */
import { mkdirSync } from "node:fs";
import { dirname } from "node:path";
import { DatabaseSync, type SQLInputValue, type StatementSync } from "node:sqlite";

export class Database {
  readonly #connection: DatabaseSync;
  /**
   * Entries stay as long as the object, so values belong in parameters: SQL with values written
   * into it would add a statement for each of them.
   */
  readonly #statements = new Map<string, StatementSync>();

  constructor(file: string) {
    // SQLite creates a missing file, but not its folder.
    if (file !== ":memory:") mkdirSync(dirname(file), { recursive: true });
    this.#connection = new DatabaseSync(file, { timeout: 5000 });
    this.#connection.exec("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON");
  }

  /** For SQL without values: tables and such. */
  execute(sql: string): void {
    this.#connection.exec(sql);
  }

  run(sql: string, ...values: SQLInputValue[]): void {
    this.#prepare(sql).run(...values);
  }

  get<Row>(sql: string, ...values: SQLInputValue[]): Row | undefined {
    return this.#prepare(sql).get(...values) as Row | undefined;
  }

  all<Row>(sql: string, ...values: SQLInputValue[]): Row[] {
    return this.#prepare(sql).all(...values) as Row[];
  }

  /**
   * The work has to be synchronous: a promise would be returned at once and COMMIT would run
   * before its later writes. Calls cannot be nested, since SQLite refuses BEGIN inside a
   * transaction.
   */
  transaction<Result>(work: () => Result): Result {
    this.#connection.exec("BEGIN");
    try {
      const result = work();
      this.#connection.exec("COMMIT");
      return result;
    } catch (error) {
      this.#connection.exec("ROLLBACK");
      throw error;
    }
  }

  close(): void {
    this.#connection.close();
  }

  #prepare(sql: string): StatementSync {
    let statement = this.#statements.get(sql);
    if (!statement) {
      statement = this.#connection.prepare(sql);
      this.#statements.set(sql, statement);
    }
    return statement;
  }
}
