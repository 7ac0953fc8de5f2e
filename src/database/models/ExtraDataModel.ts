import { reportFailure } from "@/core/utils/reportFailure";
import { type AbstractResolver, resolverOf } from "@/core/validator/AbstractResolver";
import { reportRejected, resolveReply } from "@/core/validator/resolveRows";
import { list, type Rule, record } from "@/core/validator/rules";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { ALL_FIELDS, type ChangeMarks, getRowPart } from "@/validation/changeMarks";
import type { RowOf } from "../rows/EntityTable";
import { FieldState } from "../rows/FieldState";
import type { StatefulTable } from "../rows/StatefulTable";
import type { setExtraDataTable, userExtraDataTable } from "../rows/tables";
import type { WriteSource } from "../rows/WriteSource";

/** A setting as it is written: its times follow from the source of the write. */
export interface SettingValue {
  dataName: string;
  dataValue: unknown;
  /** Of a list whose entries are joined: what the learner saw when they changed it. */
  seen?: unknown;
}

type SettingTable = typeof userExtraDataTable | typeof setExtraDataTable;
type SettingRow = RowOf<SettingTable> & Record<string, string>;

/** The server takes no longer values. They stay on the device, marked as unsent. */
const LONGEST_SENT = 60_000;
export const isTooLongToSend = (dataValue: unknown): boolean =>
  (JSON.stringify(dataValue) ?? "").length >= LONGEST_SENT;

const OBSOLETE_NAME = /^(kestLesson|goLesson|$)/;

/** The settings of users or of sets: rows of a name and a JSON value, each with its own state of synchronisation. */
export class ExtraDataModel<Item extends SettingValue> {
  private readonly listResolver: AbstractResolver<{ extraData: Rule }>;
  private readonly deviceOnly: ReadonlySet<string>;
  /** In SQL: rows that the server has not got and should get. */
  readonly isDue: string;

  constructor(
    readonly settings: StatefulTable<SettingTable>,
    itemResolver: new () => AbstractResolver<Rule>,
    deviceOnlyNames: readonly string[],
    /** Lists to which several devices add, with the key that names an entry. */
    private readonly listKeys: Readonly<Record<string, string>> = {},
  ) {
    const ItemListResolver = resolverOf({ extraData: list(record(itemResolver)) as Rule });
    this.listResolver = new ItemListResolver();
    this.deviceOnly = new Set(deviceOnlyNames);
    const names = deviceOnlyNames.map((name) => `'${name}'`).join(", ");
    this.isDue = `fieldState IN ('${FieldState.TO_BE_SYNCED}', '${FieldState.SYNCING}') AND dataName NOT IN (${names})
      AND length(dataValue) < ${LONGEST_SENT}`;
  }

  async getExtraData(database: DatabaseHandle, ownerId: string): Promise<Item[]> {
    return (await this.getExtraDataPerOwner(database, [ownerId])).get(ownerId) ?? [];
  }

  /** A setting that cannot be read is left out and reported, and its row kept. */
  async getExtraDataPerOwner(
    database: DatabaseHandle,
    ownerIds: readonly string[],
    condition = "TRUE",
  ): Promise<Map<string, Item[]>> {
    const { table, keys } = this.settings;
    const { rows } = await database.executeSql<SettingRow>(
      `SELECT * FROM ${table.name} WHERE ${keys[0]} IN (SELECT value FROM json_each(?)) AND ${condition}`,
      [JSON.stringify(ownerIds)],
    );
    const rowsPerOwner = Map.groupBy(rows, (row) => row[keys[0]] as string);
    return new Map(
      [...rowsPerOwner].map(([ownerId, ownRows]) => {
        const extraData = table.convertRows(ownRows, (row) => table.toEntity(row));
        const { reply, rejected } = resolveReply({ extraData }, this.listResolver);
        reportRejected(rejected, `Reading ${table.name}`);
        return [ownerId, reply.extraData as Item[]];
      }),
    );
  }

  /** The marks of the settings that an upload has taken, as parts of their owners. */
  async getChangeMarks(
    database: DatabaseHandle,
    ownerIds: readonly string[],
  ): Promise<Map<string, ChangeMarks>> {
    const toPart = ([name, mark]: [string, string]) => [
      getRowPart("extraData", name),
      { [ALL_FIELDS]: mark },
    ];
    const marks = await this.settings.readMarks(database, ownerIds);
    return new Map(
      [...marks].map(([ownerId, own]) => [ownerId, Object.fromEntries(Object.entries(own).map(toPart))]),
    );
  }

  /** Fails for values that the next reading would drop: they must not pass for saved. */
  assertReadable(items: readonly SettingValue[] = []): void {
    const now = new Date();
    const times = { createdAt: now, updatedAt: now, firstSyncedAt: null, lastSyncedAt: null };
    this.listResolver.resolve({ extraData: items.map((item) => ({ ...item, ...times })) }, true);
  }

  upsertMultipleExtraData(
    transaction: DatabaseTransaction,
    items: readonly SettingValue[],
    ownerId: string,
    source: WriteSource,
  ): void {
    for (const item of items) {
      if (OBSOLETE_NAME.test(item.dataName)) continue;
      const isDeviceOnly = this.deviceOnly.has(item.dataName);
      if (source === "local" && !isDeviceOnly) this.reportTooLong(item);
      // The server may still hold what an older app sent of these: it must not bring back deleted texts.
      const keepExisting = source === "remote" && isDeviceOnly;
      const row = { ...item, [this.settings.keys[0]]: ownerId };
      const key = this.listKeys[item.dataName];
      if (key) this.settings.upsertList(transaction, row, source, { key, seen: item.seen });
      else this.settings.upsert(transaction, row, source, { keepExisting });
    }
  }

  /** True while the server lacks an entry, or has one that was deleted here: its list must come first. */
  async hasUnsentList(database: DatabaseHandle): Promise<boolean> {
    const { rows } = await database.executeSql(
      `SELECT 1 FROM ${this.settings.table.name} WHERE ${this.isDue}
         AND dataName IN (SELECT value FROM json_each(?)) LIMIT 1`,
      [JSON.stringify(Object.keys(this.listKeys))],
    );
    return rows.length > 0;
  }

  /** Notes which lists the server has taken, for those that the learner has changed again meanwhile. */
  noteSentLists(transaction: DatabaseTransaction, items: readonly SettingValue[], ownerId: string): void {
    const { table, keys } = this.settings;
    for (const { dataName, dataValue } of items)
      if (dataName in this.listKeys)
        transaction.executeSql(
          `UPDATE ${table.name} SET serverValue = ? WHERE ${keys[0]} = ? AND dataName = ?`,
          [JSON.stringify(dataValue), ownerId, dataName],
        );
  }

  private reportTooLong({ dataName, dataValue }: SettingValue): void {
    if (isTooLongToSend(dataValue))
      reportFailure(
        new Error(`"${dataName}" is too long to be sent.`),
        `Writing ${this.settings.table.name}`,
      );
  }
}
