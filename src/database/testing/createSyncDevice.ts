/*
 * Sets up a device on the database services and a test core, and returns both with functions to
 * start, synchronise and stop it. The databases and session rows are prepared before the core is
 * created; `start` then signs in and runs a first round. Results come back over the bus:
 * `synchronise` publishes its tasks and waits for a completed or a stop action. One lasting
 * subscriber keeps `isSyncing`, from which each call learns whether a round was already under way.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SyncTask } from "@/core/enums/SyncTask";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { createDatabaseServices } from "../createDatabaseServices";
import { getUserDatabaseName } from "../facade/getUserDatabaseName";
import { syncSagas } from "../sync/syncSagas";

interface DeviceOptions {
  serverUrl: string;
  token: string;
  userId: string;
  /** The device's storage: with that of an earlier one, the app starts again on the same device. */
  platform?: ReturnType<typeof createDatabasePlatform>;
  /**
   * Overrides the defaults in `start`: `{ uploadLimit: 2 }` gives 2 up and still 500 down.
   */
  sync?: Partial<RemoteConfig["sync"]>;
}

/** A simulated phone on which a learner is signed in, with nothing but the word book and its synchronisation. */
export async function createSyncDevice(options: DeviceOptions) {
  const { serverUrl, token, userId, platform = createDatabasePlatform() } = options;
  const services = createDatabaseServices(platform);
  const { database, models } = services;
  await database.connectSharedDb("shared");
  await database.checkSharedDb();
  await database.connectUserDb(getUserDatabaseName(userId));
  await database.checkUserDb();
  const userDb = database.getDb("user");
  await database.getDb("shared").transaction((transaction) => {
    models.sessionModel.upsertUserId(transaction, userId);
    models.sessionModel.upsertAccessToken(transaction, token);
  });
  // Storage handed on from an earlier device already holds the user, so the row is inserted only
  // when missing.
  if (!(await models.userModel.userExists(userDb, userId))) {
    await userDb.transaction((transaction) => models.userModel.insertUser(transaction, { userId }, "remote"));
  }
  const core = createTestCore(
    { ...syncSagas, stores: coreStores },
    {
      services,
      env: { API_URL: `${serverUrl}/api` },
      config: { general: { SSO_API: `${serverUrl}/sso` } } as never,
    },
  );

  const { SYNC__ADD_SYNC_TASK, SYNC__SYNCING, SYNC__SYNC_COMPLETED, SYNC__STOP } = ActionType;
  let isSyncing = false;
  core.bus.subscribe(({ action: { type } }) => {
    if (type === SYNC__SYNCING) isSyncing = true;
    if (type === SYNC__SYNC_COMPLETED || type === SYNC__STOP) isSyncing = false;
  });

  /** Synchronises everything, and tells whether it succeeded. */
  const synchronise = () =>
    new Promise<boolean>((resolve) => {
      // A stop that ends a round begun before this call says nothing about the tasks added here,
      // so it is passed over once. With a round running, the first stop only clears this flag and
      // a second one resolves to false; a completed round resolves to true at once.
      let isEarlierRound = isSyncing;
      // Subscribing comes before publishing, so that no answer to the tasks can be missed.
      core.bus.subscribe(({ action }, remove) => {
        if (action.type !== SYNC__SYNC_COMPLETED && action.type !== SYNC__STOP) return;
        const isDone = action.type === SYNC__SYNC_COMPLETED;
        if (isDone || !isEarlierRound) {
          remove();
          resolve(isDone);
        }
        isEarlierRound = false;
      });
      for (const syncTask of Object.values(SyncTask)) {
        core.bus.publish(createAction(SYNC__ADD_SYNC_TASK, { syncTask }));
      }
    });

  return {
    ...services,
    ...core,
    platform,
    userId,
    userDb,
    synchronise,
    async start() {
      const limits = { uploadLimit: 100, downloadLimit: 500, ...options.sync };
      const pauses = { minDelay: 0, maxDelay: 60_000, incrementDelayOnError: 60_000 };
      await core.signIn({ sync: { ...pauses, ...limits } });
      return synchronise();
    },
    // Signing out comes first, while both databases are still open.
    async stop() {
      await core.signOut();
      await database.close("user");
      await database.close("shared");
    },
  };
}

export type SyncDevice = Awaited<ReturnType<typeof createSyncDevice>>;
