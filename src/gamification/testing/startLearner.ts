/*
 * Sets up a signed-in learner for tests, with the app's stores and sagas working against a local
 * test server. `startLearner` empties the storage and then opens the app, while `reopen` only
 * opens it, so what was stored survives. The returned object adds shortcuts for learning, choosing
 * a goal and waiting for answers to the test core.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { set } from "@/core/config/remoteSettings";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { SagaServices } from "@/core/saga/SagaServices";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { storage } from "@/platform/storage";
import { LearnerClock } from "@/state/learning-info/LearnerClock";
import { toSettingRows } from "@/state/settings/saveUserSettings";
import { stateStores } from "@/state/stateStores";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import type { TestServer } from "../../../local-server/testing/startTestServer";
import { gamificationSagas } from "../gamificationSagas";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";

type SignedUp = Awaited<ReturnType<TestServer["signUp"]>>;

/** A new phone on which the learner is signed in, with the app's stores and the server's real answers. */
export async function startLearner(server: TestServer, account: SignedUp) {
  // Tests share this storage, so what an earlier learner left would otherwise show up on the new
  // phone.
  for (const key of await storage.getKeys()) await storage.removeItem(key);
  return openApp(server, account);
}

async function openApp(server: TestServer, { token, user }: SignedUp) {
  // `LearningService` reads this setting at each request, so it has to be set before the first one
  // goes out.
  set("learningApiUrl", `${server.url}/learning/`);
  // Just the services needed here, hence the cast. The database may be null because this
  // `getAccessToken` ignores its argument and gives the account's token, which lets a test pass a
  // wrong one.
  const services = {
    database: { getDb: () => null },
    models: { sessionModel: { getAccessToken: async () => token } },
    // `clock` is declared further down, as it needs the root store of the finished core. The
    // function reads it only when called; a call before that declaration has run would throw.
    getUtcOffset: () => clock.utcOffset,
  } as unknown as SagaServices;
  const core = createTestCore(
    { stores: [...coreStores, ...stateStores], protectedSagas: gamificationSagas.protectedSagas },
    { services, env: { API_URL: `${server.url}/api` } },
  );
  await core.signIn();
  // Tells the stores and sagas who the learner is; `signIn` above isn't given the user.
  core.bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));
  const { rootStore } = core;
  const clock = new LearnerClock(rootStore);
  rootStore.networkStore.isConnected = true;

  // Dialogs are collected here instead of being drawn, so a test can look at what was shown.
  const dialogs: DialogRecord[] = [];
  const dialogDelegate = createFakeDialogs({
    show: (dialog: DialogRecord) => dialogs.push(dialog),
  });
  const learningInfoDelegate = new LearningInfoDelegate({ dialogDelegate, eventBus: core.bus, rootStore });
  // In `play`, points are rounded up to whole games: 2500 points count as 3 games, and 0 points as
  // none.
  return {
    ...core,
    dialogs,
    /** Learns with a game for every thousand points. */
    play: (point: number) =>
      learningInfoDelegate.updateDailyInfo([
        { key: KeyLearningType.numGames, value: Math.ceil(point / 1000) },
        { key: KeyLearningType.point, value: point },
      ]),
    /** Waits until the server has all that was learned. */
    whenSent: () => until(() => rootStore.learningInfoStore.learningState.localNeedUpdate === ""),
    // Publishes the user as if just fetched, with the goal as the only setting in `extraData`. Any
    // other settings the account had there are not in this user.
    chooseGoal: (goalId: number) =>
      core.bus.publish(
        createAction(ActionType.USER__FETCH_SUCCEEDED, {
          user: { ...user, extraData: toSettingRows({ [UserExtraDataName.USER_GOAL_ID]: goalId }) },
        }),
      ),
    learningInfoDelegate,
    // A getter, so each read gives the store's present state. Taken out by destructuring, it would
    // be read just once.
    get state() {
      return rootStore.learningInfoStore.learningState;
    },
    /** The same phone after the app was closed. */
    reopen: () => openApp(server, { token, user }),
    start: () => learningInfoDelegate.init("set", "course"),
    /** Waits for the answer of that type which comes next. */
    next: (type: ActionType) =>
      new Promise<void>((resolve) => {
        // Listening begins with the call, so `next` has to be called before whatever triggers the
        // action; one already published is missed. The subscription ends at the first match.
        const end = core.bus.subscribe(({ action }) => {
          if (!action.is(type)) return;
          end();
          resolve();
        });
      }),
  };
}
