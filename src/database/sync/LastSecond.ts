import { mapInTurns } from "@/core/utils/mapInTurns";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { queue, run, userQuery } from "../queries/query";

/**
 * The records of the second in which the latest download ended, which the next one brings again. They are known by
 * short marks, also after a restart: a start without changes then stores nothing and has no news.
 */
export class LastSecond {
  private marks: ReadonlySet<string> | undefined;
  private isSaved = true;
  /** What the next download brings again after an upload: the marks of before, and the ids of what was sent. */
  private readonly returning = new Set<string>();

  constructor(
    private readonly listName: string,
    private readonly userDb: DatabaseHandle,
  ) {}

  async getMarks(): Promise<ReadonlySet<string>> {
    if (this.marks) return this.marks;
    const query = userQuery
      .selectFrom("wend_last_second")
      .select("marks")
      .where("listName", "=", this.listName);
    const [row] = await run(this.userDb, query);
    this.marks ??= new Set(row?.marks.split(" "));
    return this.marks;
  }

  /** Call it when these records have been stored. */
  async set(records: readonly unknown[]): Promise<void> {
    const marks = new Set(await mapInTurns(records, toMark));
    const before = await this.getMarks();
    if (marks.size !== before.size || [...marks].some((mark) => !before.has(mark))) this.isSaved = false;
    this.marks = marks;
    this.returning.clear();
  }

  async save(): Promise<void> {
    if (this.isSaved) return;
    const row = { listName: this.listName, marks: [...(this.marks ?? [])].join(" ") };
    await this.userDb.transaction((transaction) =>
      queue(transaction, userQuery.replaceInto("wend_last_second").values(row)),
    );
    this.isSaved = true;
  }

  /** Whether the device has had the record before an upload, or has sent it. It is stored again, but is no news. */
  isReturn(id: string, record: unknown): boolean {
    return this.returning.has(id) || this.returning.has(toMark(record));
  }

  /** After an upload: other devices may have changed a record back to what it was before. */
  readonly forget = (transaction: DatabaseTransaction, sentIds: readonly string[]): void => {
    for (const known of [...(this.marks ?? []), ...sentIds]) this.returning.add(known);
    this.marks = new Set();
    queue(transaction, userQuery.deleteFrom("wend_last_second").where("listName", "=", this.listName));
  };
}

/** 64 bits that follow from all of a record: too many for two of one second to meet by chance. */
export function toMark(record: unknown): string {
  const text = JSON.stringify(record);
  let [first, second] = [0x811c9dc5, text.length];
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index);
    first = Math.imul(first ^ code, 0x01000193);
    second = Math.imul(second ^ (second >>> 15) ^ code, 0x5bd1e995);
  }
  return `${(first >>> 0).toString(36)}-${(second >>> 0).toString(36)}`;
}
