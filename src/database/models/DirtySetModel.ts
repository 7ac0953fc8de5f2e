/*
 * Puts together an upload of changed sets and settles it once the server has answered. Ids of due
 * sets are picked first; then, in one batch, their changes are put under way and read together
 * with their settings and marks. The result carries the converted sets along with functions that
 * close over exactly what was read, so `markSetsAsSynced` has to come from the same result as the
 * list that was sent. Until it runs, the sets stay due.
 */
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { type ChangeMarks, OWN_PART } from "@/validation/changeMarks";
import { setTable } from "../rows/tables";
import { sets } from "../rows/trackedTables";
import type { ExtraDataModel } from "./ExtraDataModel";
import { mendSets } from "./mendRecords";
import type { SetChange, SetSetting } from "./SetModel";

/**
 * One upload: `acknowledged` holds the ids that the server has confirmed, which may be fewer than
 * were sent. The others stay due for a later call.
 */
interface DirtySets {
  setList: readonly SetChange[];
  getChangeMarks(setId: string): ChangeMarks;
  markSetsAsSynced(transaction: DatabaseTransaction, acknowledged: readonly string[]): void;
}

/** What the server has not yet got of the learner's sets. */
export class DirtySetModel {
  constructor(private readonly extraDataModel: ExtraDataModel<SetSetting>) {}

  hasUnsentList(database: DatabaseHandle): Promise<boolean> {
    return this.extraDataModel.hasUnsentList(database);
  }

  async hasUnsent(database: DatabaseHandle): Promise<boolean> {
    return (await this.getDueIds(database, 1)).length > 0;
  }

  /** The changed parts of at most `limit` sets. Those that an earlier upload has tried come last. */
  async getDirtySetsForSyncing(database: DatabaseHandle, limit: number): Promise<DirtySets> {
    const { isDue, settings } = this.extraDataModel;
    // Picked before the batch below, so the ids are fixed from here on: a set that first changes
    // after this line is left for the next call.
    const setIds = await this.getDueIds(database, limit);
    // Asked for in one go, so that no change comes between: it waits for the next upload.
    const [, own, items, itemMarks] = await Promise.all([
      database.transaction((transaction) => {
        // Must come before the matching `finishUpload`: it parts the changes that travel now from
        // those written later, which have to outlast the acknowledgement.
        sets.startUpload(transaction, setIds);
        settings.startUpload(transaction, setIds, isDue);
      }),
      sets.readDirty(database, setIds),
      this.extraDataModel.getExtraDataPerOwner(database, setIds, isDue),
      this.extraDataModel.getChangeMarks(database, setIds),
    ]);
    // A set of which only a setting changed has no entry in `own` and becomes just its id and
    // `extraData`. The id is written after the spread, so it is there in either case.
    const setList = setTable.convertRows(setIds, (setId) => ({
      ...setTable.toEntity(own.get(setId)?.values ?? {}),
      setId,
      extraData: items.get(setId) ?? [],
    }));
    // A shorter list means that some rows could not be converted. They are mended and everything
    // is read anew; when nothing could be mended, the upload goes on without them, which also ends
    // the recursion.
    if (setList.length < setIds.length && (await mendSets(database)))
      return this.getDirtySetsForSyncing(database, limit);
    return {
      setList,
      getChangeMarks: (setId) => ({ [OWN_PART]: own.get(setId)?.marks, ...itemMarks.get(setId) }),
      markSetsAsSynced: (transaction, acknowledged) => {
        for (const setId of acknowledged)
          this.extraDataModel.noteSentLists(transaction, items.get(setId) ?? [], setId);
        sets.finishUpload(transaction, acknowledged);
        settings.finishUpload(transaction, acknowledged);
      },
    };
  }

  /**
   * Each changed field or setting gives a row, and grouping makes one of them per set. With
   * `max(fieldState)`, a set with one tried and one untried change counts as untried and goes
   * ahead; among equals, the one with the oldest change is first.
   */
  private async getDueIds(database: DatabaseHandle, limit: number): Promise<string[]> {
    const { isDue, settings } = this.extraDataModel;
    const { rows } = await database.executeSql<{ setId: string }>(
      `SELECT setId FROM (
         SELECT setId, fieldState, updatedAt FROM ${sets.dirtyTable}
         UNION ALL SELECT setId, fieldState, updatedAt FROM ${settings.table.name} WHERE ${isDue}
       ) GROUP BY setId ORDER BY max(fieldState) DESC, min(updatedAt) LIMIT ?`,
      [limit],
    );
    return rows.map(({ setId }) => setId);
  }
}
