import type { Database } from "../storage/Database";

export interface Mail {
  recipient: string;
  subject: string;
  text: string;
  replyTo?: string;
  /** What the mail carries, for tests that follow its link: a `link` or a `password`. */
  data?: Record<string, string>;
}

/** Nothing leaves this machine: mail lands in a table, to be read at /outbox. */
export class Outbox {
  readonly #database: Database;

  constructor(database: Database) {
    this.#database = database;
    database.execute("CREATE TABLE IF NOT EXISTS mail (id INTEGER PRIMARY KEY, document TEXT NOT NULL)");
  }

  send(mail: Mail): void {
    this.#database.run("INSERT INTO mail (document) VALUES (?)", JSON.stringify(mail));
  }

  /** Newest first. */
  list(): Mail[] {
    const rows = this.#database.all<{ document: string }>("SELECT document FROM mail ORDER BY id DESC");
    return rows.map((row) => JSON.parse(row.document));
  }
}
