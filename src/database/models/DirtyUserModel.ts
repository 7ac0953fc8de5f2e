import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { type ChangeMarks, OWN_PART } from "@/validation/changeMarks";
import { run, userQuery } from "../queries/query";
import { userTable } from "../rows/tables";
import { users } from "../rows/trackedTables";
import type { ExtraDataModel } from "./ExtraDataModel";
import type { UserSetting } from "./UserModel";

/** What the server has not yet got of the user. */
export class DirtyUserModel {
  constructor(private readonly extraDataModel: ExtraDataModel<UserSetting>) {}

  async hasUnsent(database: DatabaseHandle): Promise<boolean> {
    const { isDue, settings } = this.extraDataModel;
    const { rows } = await database.executeSql(
      `SELECT 1 FROM ${users.dirtyTable} UNION ALL SELECT 1 FROM ${settings.table.name} WHERE ${isDue} LIMIT 1`,
    );
    return rows.length > 0;
  }

  async getDirtyUserForSyncing(database: DatabaseHandle, userId: string) {
    const { isDue, settings } = this.extraDataModel;
    await database.transaction((transaction) => {
      users.startUpload(transaction, [userId]);
      settings.startUpload(transaction, [userId], isDue);
    });
    const fields = (await users.readDirty(database, [userId])).get(userId);
    const items = await this.extraDataModel.getExtraDataPerOwner(database, [userId], isDue);
    const extraData = items.get(userId) ?? [];
    const hasChanged = fields !== undefined || extraData.length > 0;
    const changeMarks: ChangeMarks = {
      [OWN_PART]: (await users.readMarks(database, [userId])).get(userId),
      ...(await this.extraDataModel.getChangeMarks(database, [userId])).get(userId),
    };
    return {
      changeMarks,
      user: hasChanged
        ? {
            userId,
            ...userTable.toEntity({ ...fields, ...(await readLearningTime(database, userId)) }),
            extraData,
          }
        : null,
      markUserAsSynced: (transaction: DatabaseTransaction): void => {
        users.finishUpload(transaction, [userId]);
        settings.finishUpload(transaction, [userId]);
      },
    };
  }
}

/** Learning time grows every minute and is never noted as changed: it travels with whatever else is sent. */
async function readLearningTime(database: DatabaseHandle, userId: string) {
  const query = userQuery
    .selectFrom("wend_user")
    .select("timeLearning")
    .where("userId", "=", userId)
    .where("timeLearning", "is not", null);
  return (await run(database, query))[0];
}
