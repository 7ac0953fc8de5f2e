/*
 * Reads and writes the user row together with the extra data that belongs to it. Reads go straight
 * to the database handle and join both parts into one object, while inserts and updates work
 * inside a transaction that the caller opens. Data from a server enters through storeServerUser,
 * which looks up the stored user first and then picks insert or update. Both write paths drop
 * empty required columns before the row is written.
 */
import { UserStatus } from "@/core/enums/UserStatus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import type { UserResolver } from "@/validation/entities";
import type { UserExtraDataItemResolver } from "@/validation/userSettings";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { run, userQuery } from "../queries/query";
import { userTable } from "../rows/tables";
import { users } from "../rows/trackedTables";
import type { WriteOptions, WriteSource } from "../rows/WriteSource";
import type { ExtraDataModel, SettingValue } from "./ExtraDataModel";

export type UserSetting = Resolved<UserExtraDataItemResolver>;
type User = Resolved<UserResolver>;
/** Any part of a user; the learning time may also be given in milliseconds. */
export type UserChange = Partial<Omit<User, "extraData" | "timeLearning">> & {
  userId: string;
  timeLearning?: Date | number | null;
  extraData?: readonly SettingValue[];
};

/** Columns that always hold a value, though servers may leave it out. */
const REQUIRED = ["email", "userStatus", "createdAt", "updatedAt"] as const;

export class UserModel {
  constructor(
    private readonly extraDataModel: ExtraDataModel<UserSetting>,
    private readonly events: DatabaseEventBus,
  ) {}

  async userExists(database: DatabaseHandle, userId: string): Promise<boolean> {
    const query = userQuery.selectFrom("wend_user").select("userId").where("userId", "=", userId);
    return (await run(database, query)).length > 0;
  }

  async getUserById(database: DatabaseHandle, userId: string) {
    const query = userQuery.selectFrom("wend_user").selectAll().where("userId", "=", userId);
    const [row] = await run(database, query);
    if (!row) return { user: null };
    const user = userTable.toEntity(row);
    // The snake_case dates repeat the camelCase ones, and a missing learning time becomes the
    // epoch, so it counts as 0 milliseconds when converted to a number.
    return {
      user: {
        ...user,
        providerData: null,
        settings: null,
        role: null,
        created_at: user.createdAt,
        updated_at: user.updatedAt,
        timeLearning: user.timeLearning ?? new Date(0),
        extraData: await this.extraDataModel.getExtraData(database, userId),
      },
    };
  }

  /** Keeps the user that a server has given. Learning time only grows, on whichever device it is spent. */
  async storeServerUser(database: DatabaseHandle, user: UserChange): Promise<void> {
    const known = (await this.getUserById(database, user.userId)).user;
    // Dates and numbers are both compared as milliseconds, with a missing value as 0: 5000 from
    // the server against 8000 stored keeps 8000.
    const timeLearning = Math.max(Number(user.timeLearning ?? 0), Number(known?.timeLearning ?? 0));
    await database.transaction((transaction) => {
      if (known) this.updateUser(transaction, { ...user, timeLearning }, "remote");
      else this.insertUser(transaction, { ...user, timeLearning }, "remote");
    });
  }

  insertUser(transaction: DatabaseTransaction, user: UserChange, source: WriteSource): void {
    const now = new Date();
    const defaults = { email: "", userStatus: UserStatus.ACTIVE, createdAt: now, updatedAt: now };
    // The order of the spreads matters: given values override the defaults, and omitGaps has to
    // run first, or an explicit null or undefined would replace a default.
    users.insert(transaction, { ...defaults, ...omitGaps(user) }, source);
    this.extraDataModel.upsertMultipleExtraData(transaction, user.extraData ?? [], user.userId, source);
  }

  updateUser(
    transaction: DatabaseTransaction,
    user: UserChange,
    source: WriteSource,
    options: WriteOptions & { doNotMarkDirty?: boolean } = {},
  ): void {
    // Required columns without a value are left out of the change, so a partial user does not
    // blank what is stored.
    users.update(transaction, omitGaps(user), source, options);
    this.extraDataModel.upsertMultipleExtraData(transaction, user.extraData ?? [], user.userId, source);
    this.events.publishAfter(transaction, DatabaseEvent.USER_UPDATED_FROM_LOCAL, source, options);
  }
}

function omitGaps(user: UserChange): UserChange {
  const known = { ...user };
  // Any falsy value counts as a gap, so an empty email is dropped as well; deleting from the copy
  // leaves the caller's object untouched.
  for (const name of REQUIRED) if (!known[name]) delete known[name];
  return known;
}
