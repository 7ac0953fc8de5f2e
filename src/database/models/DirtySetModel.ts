import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { type ChangeMarks, OWN_PART } from "@/validation/changeMarks";
import { setTable } from "../rows/tables";
import { sets } from "../rows/trackedTables";
import type { ExtraDataModel } from "./ExtraDataModel";
import type { SetSetting } from "./SetModel";

/** What the server has not yet got of the learner's sets. */
export class DirtySetModel {
  constructor(private readonly extraDataModel: ExtraDataModel<SetSetting>) {}

  async hasUnsent(database: DatabaseHandle): Promise<boolean> {
    return (await this.getDueIds(database, 1)).length > 0;
  }

  /** The changed parts of at most `limit` sets. Those that an earlier upload has tried come last. */
  async getDirtySetsForSyncing(database: DatabaseHandle, limit: number) {
    const { isDue, settings } = this.extraDataModel;
    const setIds = await this.getDueIds(database, limit);
    await database.transaction((transaction) => {
      noteNewSets(transaction);
      sets.startUpload(transaction, setIds);
      settings.startUpload(transaction, setIds, isDue);
    });
    const fields = await sets.readDirty(database, setIds);
    const items = await this.extraDataModel.getExtraDataPerOwner(database, setIds, isDue);
    const fieldMarks = await sets.readMarks(database, setIds);
    const itemMarks = await this.extraDataModel.getChangeMarks(database, setIds);
    return {
      getChangeMarks: (setId: string): ChangeMarks => ({
        [OWN_PART]: fieldMarks.get(setId),
        ...itemMarks.get(setId),
      }),
      setList: setIds.map((setId) => ({
        setId,
        ...setTable.toEntity(fields.get(setId) ?? {}),
        extraData: items.get(setId) ?? [],
      })),
      markSetsAsSynced: (transaction: DatabaseTransaction, acknowledged: readonly string[]): void => {
        sets.finishUpload(transaction, acknowledged);
        settings.finishUpload(transaction, acknowledged);
      },
    };
  }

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

/** A default set that no download has brought is new to the server, which then needs all of its columns. */
function noteNewSets(transaction: DatabaseTransaction): void {
  transaction.executeSql(
    `UPDATE OR REPLACE ${sets.dirtyTable} SET fieldName = '*' WHERE fieldName = 'setId'
     AND EXISTS (SELECT 1 FROM wend_set AS owner WHERE owner.setId = ${sets.dirtyTable}.setId AND lastSyncedAt IS NULL)`,
  );
}
