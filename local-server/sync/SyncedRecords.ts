/*
 * Stores sets and terms as JSON documents, one row for each account, kind and id, and hands them
 * out in the order in which they were synchronised. Writing stamps a row with a second, and paging
 * cuts only between seconds, so a device can resume from the last stamp it saw. The owner and kind
 * given to the constructor limit each query.
 */
import type { Account } from "../account/Accounts";
import type { Database } from "../storage/Database";
import type { Row } from "../storage/mergeRow";

export type RecordKind = "set" | "vocabulary";

export interface StoredRecord {
  id: string;
  /**
   * Null for a set itself; a term holds the id of its set.
   */
  setId: string | null;
  document: Row;
}

export interface Page {
  records: StoredRecord[];
  noMore: boolean;
}

interface PageRequest {
  startAt?: Date;
  softLimit: number;
  setId?: string;
}

/**
 * The row as SQLite returns it, with the document still as JSON text.
 */
interface RecordRow {
  id: string;
  setId: string | null;
  document: string;
}

export const syncedRecordTable = `
  CREATE TABLE IF NOT EXISTS syncedRecord (
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    id TEXT NOT NULL,
    setId TEXT,
    lastSyncedAt INTEGER NOT NULL,
    document TEXT NOT NULL,
    PRIMARY KEY (accountId, kind, id)
  );
  CREATE INDEX IF NOT EXISTS syncedRecordByTime ON syncedRecord (accountId, kind, lastSyncedAt);
`;

/**
 * Terms are checked before each batch of up to 100, so a second that holds 199 is not full yet and
 * may still grow to 299.
 */
const FULL_SECOND = 200;

/** The sets and terms of one learner. */
export class SyncedRecords {
  readonly #database: Database;
  readonly #owner: string;
  readonly #kind: RecordKind;

  constructor(database: Database, account: Account, kind: RecordKind) {
    this.#database = database;
    this.#owner = account.id;
    this.#kind = kind;
  }

  find(id: string): StoredRecord | undefined {
    const row = this.#database.get<RecordRow>(
      "SELECT id, setId, document FROM syncedRecord WHERE accountId = ? AND kind = ? AND id = ?",
      this.#owner,
      this.#kind,
      id,
    );
    return row && parse(row);
  }

  /** Ids that are not the learner's own are simply not found. */
  findAll(ids: string[]): StoredRecord[] {
    return [...new Set(ids)].flatMap((id) => this.find(id) ?? []);
  }

  /**
   * The stamp has to be a whole second. SQLite would keep a fraction, and a page ending within a
   * second could then miss records of that same second.
   */
  store({ id, setId, document }: StoredRecord, stamp: string): void {
    this.#database.run(
      `INSERT OR REPLACE INTO syncedRecord (accountId, kind, id, setId, lastSyncedAt, document)
       VALUES (?, ?, ?, ?, ?, ?)`,
      this.#owner,
      this.#kind,
      id,
      setId,
      Date.parse(stamp) / 1000,
      JSON.stringify(document),
    );
  }

  /** Devices read whole seconds, and could not hold one of any size. */
  isLastSecondFull(): boolean {
    // With no records, max gives NULL, which equals nothing, so the count is 0 and the second is
    // not full.
    const row = this.#database.get<{ count: number }>(
      `SELECT count(*) AS count FROM syncedRecord WHERE accountId = ?1 AND kind = ?2 AND lastSyncedAt =
         (SELECT max(lastSyncedAt) FROM syncedRecord WHERE accountId = ?1 AND kind = ?2)`,
      this.#owner,
      this.#kind,
    );
    return (row?.count ?? 0) >= FULL_SECOND;
  }

  /**
   * Everything stamped with the very second of `startAt` once more, since more may have come in that second, then
   * whole seconds until there are `softLimit` later records. So a device can go on from the last record it has.
   */
  getPage({ startAt, softLimit, setId }: PageRequest): Page {
    // Without a start, -1 lies before each stamp, so the first page begins with the oldest record.
    const start = startAt ? Math.floor(startAt.getTime() / 1000) : -1;
    // Only true or false enters the SQL text; the set id stays a parameter. Without a set id the
    // condition holds for each row, although a comparison with NULL does not.
    const where = `accountId = ? AND kind = ? AND (setId = ? OR ${setId === undefined})`;
    const values = [this.#owner, this.#kind, setId ?? null];
    // Finds the second of the record that reaches the limit. With three records in each of the
    // seconds 1 to 4 and a limit of 4, the fourth lies in second 2, so the first page holds 6.
    // From second 2 on, the fourth later record lies in second 4, and the page holds 9.
    const last = this.#database.get<{ second: number }>(
      `SELECT lastSyncedAt AS second FROM syncedRecord WHERE ${where} AND lastSyncedAt > ?
       ORDER BY lastSyncedAt LIMIT 1 OFFSET ?`,
      ...values,
      start,
      softLimit - 1,
    );
    // With fewer later records than the limit, the page takes all that remain.
    const end = last?.second ?? Number.MAX_SAFE_INTEGER;
    // Replacing a row inserts it anew, so within one second rowid follows the order of the last
    // writing.
    const rows = this.#database.all<RecordRow>(
      `SELECT id, setId, document FROM syncedRecord WHERE ${where} AND lastSyncedAt BETWEEN ? AND ?
       ORDER BY lastSyncedAt, rowid`,
      ...values,
      start,
      end,
    );
    const later = this.#database.get(
      `SELECT 1 FROM syncedRecord WHERE ${where} AND lastSyncedAt > ? LIMIT 1`,
      ...values,
      end,
    );
    return { records: rows.map(parse), noMore: !later };
  }
}

function parse(row: RecordRow): StoredRecord {
  return { ...row, document: JSON.parse(row.document) };
}
