/*
 * Tests the start of the app from its first request to the screen it opens. `start` runs the real
 * delegate on a test core whose connection and session steps each test can replace, and records
 * where the learner ends up. The tests cover both destinations, failures with and without a retry,
 * a database in use elsewhere, and an update that breaks off.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import * as remoteSettings from "@/core/config/remoteSettings";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { DatabaseInUseError } from "@/platform/database/DatabaseInUseError";
import { updates } from "@/platform/updates";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { SetListDelegate } from "../SetListDelegate";
import { ObservablePreloadScreen, PreloadScreenDelegate } from "./PreloadScreenDelegate";

// Failures are provoked here on purpose, so their reports are swallowed.
beforeEach(() => setFailureReporter(() => {}));

type Step<Result = void> = () => Result | Promise<Result>;
type Session = PayloadOf<ActionType.USER__GET_SESSION_SUCCEEDED>;
const user = { userId: "an" };

/**
 * Steps left out succeed, with nobody signed in, so a test names just the step it is about. It
 * returns once the core is idle, which may be after a failure or before an update is offered.
 */
async function start(steps: { connect?: Step; session?: Step<Session>; openSet?: Step }) {
  const { connect = () => {}, session = () => ({ user: null }), openSet = () => {} } = steps;
  const { bus, rootStore } = createTestCore({
    publicSagas: [
      () => ({
        run: () => [
          serve({ request: ActionType.APP__INITIALIZE, failed: null }, connect),
          serve({ request: ActionType.USER__GET_SESSION }, session),
        ],
      }),
    ],
  });
  // Collects both ways of leaving: names given to `resetTo`, and "tabs" for the tab root.
  // Comparing the whole list also shows that nothing was opened twice.
  const opened: string[] = [];
  // Replaced on the prototype because the delegate creates its own instance, out of the test's
  // reach.
  jest.spyOn(SetListDelegate.prototype, "openLastSet").mockImplementation(async () => {
    await openSet();
    return "tabs";
  });
  jest
    .spyOn(RootScreenDelegate.prototype, "setRootToTabBasedScreen")
    .mockImplementation(() => void opened.push("tabs"));
  const model = new ObservablePreloadScreen();
  const delegate = new PreloadScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      rootStore,
      observableScreen: model,
      navigatorDelegate: createFakeNavigator({ resetTo: (name: string) => opened.push(name) }),
    }),
  );
  // Same order as on the real screen: the listener must be there before the first step is
  // published.
  delegate.autoUpdateMessage();
  delegate.preload();
  await whenIdle();
  return { bus, model, delegate, opened };
}

/**
 * Throws on the first call and succeeds on later ones, so a second run of the same start gets
 * through.
 */
const failOnce = (error: Error): Step => {
  let hasFailed = false;
  return () => {
    if (hasFailed) return;
    hasFailed = true;
    throw error;
  };
};

test.each([
  ["who is signed in finds the tabs", () => ({ user }), "tabs"],
  ["who is not finds the welcome screen", () => ({ user: null }), "WELCOME_SCREEN"],
])("%s", async (_, session, expected) => {
  const { opened, model } = await start({ session });
  expect(opened).toEqual([expected]);
  expect(model).toMatchObject({ percent: 100, message: "Welcome to Tovi!" });
});

// A failed session request must end in the failure view with nothing opened. The full disk also
// names its obstacle, while the other error leaves it undefined.
test.each([
  ["no such column: level", undefined],
  ["SQLITE_FULL: database or disk is full", "storageFull"],
])("who is signed in is not taken for a stranger after %j", async (smallMessage, obstacle) => {
  const { opened, model } = await start({ session: () => Promise.reject(new Error(smallMessage)) });
  expect(opened).toEqual([]);
  expect(model).toMatchObject({ stage: "failed", smallMessage, obstacle });
});

test("a failed step can be tried again", async () => {
  const openSet = failOnce(new Error("disk"));
  const { model, delegate, opened } = await start({ session: () => ({ user }), openSet });
  expect(model.stage).toBe("failed");
  // This error is not taken for damage, so the delegate waits for the learner, whose "Try again"
  // is this call.
  delegate.preload();
  await whenIdle();
  expect(opened).toEqual(["tabs"]);
});

test("damage that shows only in a query is no failure to tell of: the start is made once more", async () => {
  const openSet = failOnce(new Error("database disk image is malformed"));
  const { opened } = await start({ session: () => ({ user }), openSet });
  // Nothing calls `preload` here: the delegate repeats the start itself on the first damage it
  // meets. That second run may outlast `start`, hence the wait for an opened screen.
  await until(() => opened.length > 0);
  expect(opened).toEqual(["tabs"]);
});

test("a second tab is told which tab to close", async () => {
  let endWaiting = () => {};
  // Connecting stays pending, so the start is still under way when the failure is published by
  // hand below. The real error class matters, as the delegate recognises the obstacle by
  // `instanceof`.
  const connect = () => new Promise<void>((resolve) => (endWaiting = resolve));
  const { bus, model } = await start({ connect });
  const error = new DatabaseInUseError();
  bus.publish(createAction(ActionType.DATABASE__CONNECT_SHARED_DB_FAILED, { error }));
  expect(model).toMatchObject({ stage: "failed", obstacle: "openInOtherTab", percent: 30 });
  // Lets the pending step finish, so that it does not outlive the test.
  endWaiting();
});

test("an update that fails on its way does not keep the learner out", async () => {
  // Makes every remote setting read as false for the update check.
  jest.spyOn(remoteSettings, "get").mockReturnValue(false);
  jest.spyOn(updates, "check").mockResolvedValue(true);
  jest.spyOn(updates, "download").mockRejectedValue(new Error("connection lost"));
  const session = () => whenIdle().then(() => ({ user: null }));
  const { model, delegate, opened } = await start({ session });
  await until(() => model.stage === "offeringUpdate");
  // While the offer stands, the way to the first screen is held back.
  expect(opened).toEqual([]);
  // The download rejects, and the delegate catches that and goes on as if the update had been
  // skipped, so this call resolves.
  await delegate.installUpdate();
  expect(opened).toEqual(["WELCOME_SCREEN"]);
});
