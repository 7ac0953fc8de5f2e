/*
 * Collects what is to be sent of a single user: changed fields, due settings and the learning
 * time. Changes are put under way and read in one batch, then merged into at most one row, which
 * is converted or, if it cannot be, mended and read again. The caller sends `user` with
 * `changeMarks` and afterwards runs `markUserAsSynced` of the same result in a transaction.
 */
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { type ChangeMarks, OWN_PART } from "@/validation/changeMarks";
import { run, userQuery } from "../queries/query";
import { mendRows } from "../rows/mendRows";
import { userTable } from "../rows/tables";
import { users } from "../rows/trackedTables";
import type { ExtraDataModel } from "./ExtraDataModel";
import type { UserChange, UserSetting } from "./UserModel";

interface DirtyUser {
  /** Null when the server has everything. */
  user: (Omit<UserChange, "extraData"> & { extraData: UserSetting[] }) | null;
  /**
   * Marks for the user's own fields and for each changed setting. Learning time adds none, as it
   * is not tracked.
   */
  changeMarks: ChangeMarks;
  markUserAsSynced(transaction: DatabaseTransaction): void;
}

/** What the server has not yet got of the user. */
export class DirtyUserModel {
  constructor(private readonly extraDataModel: ExtraDataModel<UserSetting>) {}

  async hasUnsent(database: DatabaseHandle): Promise<boolean> {
    const { isDue, settings } = this.extraDataModel;
    // The limit holds for the whole union, so one row from either table is enough to answer.
    const { rows } = await database.executeSql(
      `SELECT 1 FROM ${users.dirtyTable} UNION ALL SELECT 1 FROM ${settings.table.name} WHERE ${isDue} LIMIT 1`,
    );
    return rows.length > 0;
  }

  async getDirtyUserForSyncing(database: DatabaseHandle, userId: string): Promise<DirtyUser> {
    const { isDue, settings } = this.extraDataModel;
    // Asked for in one go, so that no change comes between: it waits for the next upload.
    const [, own, learningTime, items, itemMarks] = await Promise.all([
      database.transaction((transaction) => {
        users.startUpload(transaction, [userId]);
        settings.startUpload(transaction, [userId], isDue);
      }),
      users.readDirty(database, [userId]),
      readLearningTime(database, userId),
      this.extraDataModel.getExtraDataPerOwner(database, [userId], isDue),
      this.extraDataModel.getChangeMarks(database, [userId]),
    ]);
    const changed = own.get(userId);
    const extraData = items.get(userId) ?? [];
    // Learning time alone is no reason to send: with 40 in `timeLearning` and nothing else
    // changed, the list stays empty and `user` becomes null. When something is due, it is spread
    // last and so wins over a value in `changed`.
    const due = changed || extraData.length > 0 ? [{ ...changed?.values, ...learningTime }] : [];
    const [user = null] = userTable.convertRows(due, (row) => ({
      userId,
      ...userTable.toEntity(row),
      extraData,
    }));
    // Something is due, yet its row could not be converted. Reading again makes sense only if
    // mending changed something; otherwise `user` stays null and the recursion ends.
    if (due.length > 0 && !user && (await mendRows(database, users)))
      return this.getDirtyUserForSyncing(database, userId);
    return {
      changeMarks: { [OWN_PART]: changed?.marks, ...itemMarks.get(userId) },
      user,
      // Uses only what it closes over and never `this`, so it can be handed to
      // `database.transaction` as it is.
      markUserAsSynced(transaction) {
        users.finishUpload(transaction, [userId]);
        settings.finishUpload(transaction, [userId]);
      },
    };
  }
}

/** Learning time grows every minute and is never noted as changed: it travels with whatever else is sent. */
async function readLearningTime(database: DatabaseHandle, userId: string) {
  // A user without a learning time gives no row, hence undefined, and spreading that adds no
  // field. Without the null check, an empty value would be sent as if it were one.
  const query = userQuery
    .selectFrom("wend_user")
    .select("timeLearning")
    .where("userId", "=", userId)
    .where("timeLearning", "is not", null);
  return (await run(database, query))[0];
}
