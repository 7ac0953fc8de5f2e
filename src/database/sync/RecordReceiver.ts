import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import { mapInTurns } from "@/core/utils/mapInTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import { resolveRows } from "@/core/validator/resolveRows";
import { isSchemaError } from "@/core/validator/SchemaError";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { currentComparableCommonVersion } from "./currentComparableCommonVersion";
import type { DownloadTarget, OwnerIds } from "./DownloadTarget";

export type ServerRecord = Record<string, unknown>;

interface CheckedRecord {
  id: string;
  /** Missing when nothing of the record can be read. */
  item?: object;
  isCompatible: boolean;
}

type Write = (transaction: DatabaseTransaction) => void;

/** Stored together: the disk is slow to finish a transaction, but other readers must not wait long for its end. */
const CHUNK_SIZE = 1000;
/** Few enough to be made ready for storing between two frames. */
const PART_SIZE = 20;
/** Below every version: such a record is asked for again at each synchronisation. */
const NEVER_TRIED = "";

/** Checks and stores records from the server. What this version cannot read or store is noted, and stops no other. */
export class RecordReceiver {
  private latestPosition = 0;
  /** Of a page with many wrong records, the first is enough. */
  private hasReported = false;

  constructor(
    private readonly target: DownloadTarget,
    private readonly userDb: DatabaseHandle,
  ) {}

  /** In milliseconds: all that the server has up to this time is stored or noted. */
  async getPosition(): Promise<number> {
    const stored = await this.target.getLatestSyncTime(this.userDb);
    return Math.max(stored?.getTime() ?? 0, this.latestPosition);
  }

  /** Moves behind records that could not be stored, too: they must not hold up the next page. */
  setPosition(position: number): void {
    this.latestPosition = position;
  }

  /** Gives the stored records. Stores them in the given order, so that an interrupted download can go on. */
  *receive(records: readonly ServerRecord[], ownerIds: OwnerIds): SagaIterator<object[]> {
    const stored: object[] = [];
    this.hasReported = false;
    const check = (start: number) =>
      mapInTurns(records.slice(start, start + CHUNK_SIZE), (record) => this.check(record) ?? []);
    let checking = check(0);
    for (let start = 0; start < records.length; start += CHUNK_SIZE) {
      const chunk = (yield* wait(checking)).flat();
      // They are ready when these have been written.
      checking = check(start + CHUNK_SIZE);
      yield* wait(this.store(chunk, ownerIds));
      for (const { item } of chunk) if (item) stored.push(item);
    }
    return stored;
  }

  private check(record: ServerRecord): CheckedRecord | undefined {
    const { resolver, allowUnknownKeys, key } = this.target;
    const id = record?.[key];
    try {
      return {
        id: String(id),
        item: resolver.resolve(record, allowUnknownKeys) as object,
        isCompatible: true,
      };
    } catch (failure) {
      if (!this.hasReported) reportFailure(failure, `Receiving one of ${this.target.listName}`);
      this.hasReported = true;
      if (!isSchemaError(failure) || typeof id !== "string" || !id) return undefined;
      // A set with one unreadable setting is still worth having.
      const [item] = resolveRows([record], resolver, true).rows;
      return { id, item: item as object | undefined, isCompatible: false };
    }
  }

  private async store(records: readonly CheckedRecord[], ownerIds: OwnerIds): Promise<void> {
    const { target, userDb } = this;
    const getIds = (isCompatible: boolean) =>
      records.filter((record) => record.isCompatible === isCompatible).map(({ id }) => id);
    const ids = records.map(({ id }) => id);
    try {
      const writes = await this.prepare(records, ownerIds);
      await userDb.transaction((transaction) => {
        for (const write of writes) write(transaction);
        target.incompatibleModel.deleteMultiple(transaction, getIds(true));
        target.incompatibleModel.upsertMultiple(transaction, getIds(false), currentComparableCommonVersion);
      });
    } catch (failure) {
      if (records.length > 1) {
        const middle = Math.ceil(records.length / 2);
        await this.store(records.slice(0, middle), ownerIds);
        await this.store(records.slice(middle), ownerIds);
        return;
      }
      reportFailure(failure, `Storing one of ${target.listName}`);
      // A term may have come before its set, which the next download brings.
      const version = isSchemaError(failure) ? currentComparableCommonVersion : NEVER_TRIED;
      await userDb.transaction((transaction) =>
        target.incompatibleModel.upsertMultiple(transaction, ids, version),
      );
    }
  }

  /** Makes the writes ready part by part: in one go, a frame would be late. */
  private async prepare(records: readonly CheckedRecord[], ownerIds: OwnerIds): Promise<Write[]> {
    const { target, userDb } = this;
    const ids = records.map(({ id }) => id);
    const known = new Set(await target.getKnownIds(userDb, ids));
    const getItems = (isKnown: boolean) =>
      records.flatMap(({ id, item }) => (item && known.has(id) === isKnown ? [item] : []));
    const writes: Write[] = [];
    const collector: DatabaseTransaction = {
      executeSql: (sql, params) => writes.push((transaction) => transaction.executeSql(sql, params)),
      onCommit: (callback) => writes.push((transaction) => transaction.onCommit(callback)),
    };
    await mapInTurns(toParts(getItems(false)), (items) => target.insert(collector, items, ownerIds));
    await mapInTurns(toParts(getItems(true)), (items) => target.update(collector, items, ownerIds));
    return writes;
  }
}

const toParts = <Item>(items: readonly Item[]): Item[][] =>
  Array.from({ length: Math.ceil(items.length / PART_SIZE) }, (_, index) =>
    items.slice(index * PART_SIZE, (index + 1) * PART_SIZE),
  );
