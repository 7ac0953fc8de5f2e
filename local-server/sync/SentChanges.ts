import { tableOf, text } from "@/core/validator/rules";
import { ALL_FIELDS, type ChangeMarks, DEFAULT_VALUES, getRowPart } from "@/validation/changeMarks";
import type { Account } from "../account/Accounts";
import type { Database } from "../storage/Database";
import type { Row } from "../storage/mergeRow";

export const storedChangeTable = `
  CREATE TABLE IF NOT EXISTS storedChange (
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    recordId TEXT NOT NULL,
    mark TEXT NOT NULL,
    PRIMARY KEY (accountId, recordId, mark)
  ) WITHOUT ROWID;
`;

export const changeMarksRule = tableOf(tableOf(text));

/**
 * What an upload changes of one record. A device that got no answer sends its changes again; written a second time,
 * they would undo what other devices have made of them since.
 */
export class SentChanges {
  readonly #database: Database;
  readonly #record: readonly [accountId: string, recordId: string];
  readonly #marks: ChangeMarks;
  readonly #allMarks: readonly string[];
  readonly #knownMarks: ReadonlySet<string | undefined>;

  constructor(
    database: Database,
    account: Account,
    recordId: string,
    marks: ChangeMarks = {},
    isRecordStored = false,
  ) {
    this.#database = database;
    this.#record = [account.id, recordId];
    this.#marks = marks;
    this.#allMarks = [...new Set(Object.values(marks).flatMap((fields = {}) => Object.values(fields)))];
    const query = "SELECT 1 FROM storedChange WHERE accountId = ? AND recordId = ? AND mark = ?";
    this.#knownMarks = new Set(
      this.#allMarks.filter((mark) =>
        mark === DEFAULT_VALUES ? isRecordStored : database.get(query, ...this.#record, mark),
      ),
    );
  }

  /** The parts that hold a change which was stored before. */
  get repeatedParts(): string[] {
    return Object.entries(this.#marks)
      .filter(([, fields = {}]) => Object.values(fields).some((mark) => this.#knownMarks.has(mark)))
      .map(([part]) => part);
  }

  isNew(part: string, field: string): boolean {
    const fields = this.#marks[part];
    return !this.#knownMarks.has(fields?.[field] ?? fields?.[ALL_FIELDS]);
  }

  getNewFields(part: string, row: Row): Row {
    return Object.fromEntries(Object.entries(row).filter(([field]) => this.isNew(part, field)));
  }

  /** The same for each row of a list, which keeps the key that names it. */
  getNewRows(list: Parameters<typeof getRowPart>[0], key: string, rows: unknown): Row[] {
    return ((rows ?? []) as Row[]).map((row) => ({
      ...this.getNewFields(getRowPart(list, row[key]), row),
      [key]: row[key],
    }));
  }

  /** Once the record is stored. */
  remember(): void {
    for (const mark of this.#allMarks)
      this.#database.run("INSERT OR IGNORE INTO storedChange VALUES (?, ?, ?)", ...this.#record, mark);
  }
}
