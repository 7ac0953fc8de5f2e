/*
 * Runs the service sagas together with the database sagas and the core stores, against a local
 * test server and the node versions of the platform modules. Each test builds its own core,
 * publishes actions as the app would, and judges by the answers, the stores and the database.
 * Loaded settings and the network object are shared by the whole run, which makes the order of the
 * tests matter. Waits are registered before the action that should end them, because a
 * subscription hears only what comes after it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { get } from "@/core/config/remoteSettings";
import { once } from "@/core/events/once";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createDatabaseServices } from "@/database/createDatabaseServices";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { appearance } from "@/platform/appearance/index.node";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { network } from "@/platform/network/index.node";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { serviceSagas } from "./serviceSagas";

const { APP__INITIALIZE, REMOTE_CONFIG__FETCH, REMOTE_CONFIG__UPDATE_FAILED } = ActionType;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
beforeEach(() => setFailureReporter(() => {}));

/**
 * Builds a fresh core with its own database services; only the server's address differs between
 * tests.
 */
function start(env: { API_URL: string }) {
  const services = createDatabaseServices(createDatabasePlatform());
  const publicSagas = [...databaseSagas.publicSagas, ...serviceSagas.publicSagas];
  const core = createTestCore({ stores: coreStores, publicSagas }, { services, env });
  const seen: ActionType[] = [];
  // Records the action types from here on, so that a test can also prove what did not happen or
  // count how often something did.
  core.bus.subscribe(({ action }) => seen.push(action.type));
  // Resolves with the payload of the next action of this type. Call it before triggering that
  // action.
  const next = (type: ActionType) =>
    new Promise<unknown>((resolve) => core.bus.subscribe(once(type, resolve)));
  return { ...core, ...services, seen, next };
}

// First of all: settings that are loaded stay for the rest of the run.
test("the app starts on the settings of last time, however slow the server is", async () => {
  // Stored before the core starts, because start-up restores the settings from here.
  await KeyValueStorage.saveObj("devConfigWend", { numGetPrompt: 7 });
  // A promise that never settles plays the slow server. The start can then finish only if it does
  // not wait for the reply, and the 7 can come only from storage.
  const request = jest.spyOn(httpClient, "request").mockReturnValue(new Promise(() => {}));
  await start({ API_URL: `${server.url}/api` }).request(createAction(APP__INITIALIZE));
  expect(get("numGetPrompt")).toBe(7);
  request.mockRestore();
});

test("settings that could not be fetched at the start are fetched when the network is back", async () => {
  const request = jest.spyOn(httpClient, "request").mockRejectedValue(new Error("offline"));
  await start({ API_URL: `${server.url}/api` }).request(createAction(APP__INITIALIZE));
  // The connection is dropped first, so that setting it to connected below is a real change and
  // counts as a reconnection.
  network.setState({ isConnected: false, isExpensive: false });
  // Lets the start-up and the lost connection settle, so that the reply below is used by the retry
  // and not by the first attempt.
  await whenIdle();
  request.mockResolvedValue({ data: { numGetPrompt: 9 }, status: 200, headers: {} });
  network.setState({ isConnected: true, isExpensive: false });
  await until(() => get("numGetPrompt") === 9);
});

test("after a failure of the device's database the app can be started again, and then only once", async () => {
  const app = start({ API_URL: `${server.url}/api` });
  // Only the first check fails; the second start reaches the real one.
  jest.spyOn(app.database, "checkSharedDb").mockRejectedValueOnce(new Error("The disk is full"));
  const failure = app.next(ActionType.DATABASE__CHECK_SHARED_DB_FAILED);
  // Published without waiting for an answer: a failure of the database is announced by its own
  // action, and the start adds no failure of its own, as the check further down confirms.
  app.bus.publish(createAction(APP__INITIALIZE));
  await failure;
  expect((await app.request(createAction(APP__INITIALIZE))).type).toBe(ActionType.APP__INITIALIZE_SUCCEEDED);
  expect(app.seen).not.toContain(ActionType.APP__INITIALIZE_FAILED);
  // Counted after the successful start. Two more requests must leave the number unchanged, which
  // shows that they were turned away before touching the database.
  const before = app.seen.filter((type) => type === ActionType.DATABASE__CONNECT_SHARED_DB).length;
  const again = await Promise.all([1, 2].map(() => app.request(createAction(APP__INITIALIZE))));
  expect(again.map(({ type }) => type)).toEqual(Array(2).fill(ActionType.APP__ALREADY_INITIALIZED));
  expect(app.seen.filter((type) => type === ActionType.DATABASE__CONNECT_SHARED_DB)).toHaveLength(before);
});

test("the first screen that asks for content knows whether there is a network", async () => {
  const app = start({ API_URL: `${server.url}/api` });
  const state = { isConnected: true, isExpensive: false };
  // The first answer arrives after 300 ms, well within the 2000 ms that start-up allows for the
  // check. The store must therefore already say connected when the request resolves. The timer
  // passes the state on to resolve as its argument.
  jest
    .spyOn(network, "getState")
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 300, state)));
  await app.request(createAction(APP__INITIALIZE));
  expect(app.rootStore.networkStore.isConnected).toBe(true);
});

test("without a network the built-in configuration serves, and the server is asked when it is back", async () => {
  // No server is expected at this address, so each update fails quickly without a mock.
  const app = start({ API_URL: "http://127.0.0.1:1" });
  const failure = app.next(REMOTE_CONFIG__UPDATE_FAILED);
  await app.request(createAction(APP__INITIALIZE));
  // Reading succeeds although nothing could be fetched, since this request does not go to the
  // server.
  const { remoteConfig } = (await app.request(createAction(REMOTE_CONFIG__FETCH))).payload;
  expect(remoteConfig.supportedLanguagePairs.length).toBeGreaterThan(0);
  // The loop listens for a reconnection only after a failed update, so the network must not change
  // before this.
  await failure;
  network.setState({ isConnected: false, isExpensive: false });
  // Registered between the two changes, so it can only catch an attempt made after the first
  // failure. That a second failure arrives at all is the proof that the server was asked again.
  const secondFailure = app.next(REMOTE_CONFIG__UPDATE_FAILED);
  network.setState({ isConnected: true, isExpensive: false });
  await secondFailure;
  expect(app.rootStore.networkStore.isConnected).toBe(true);
});

test("a fetched configuration reaches the stores, and is fetched anew after sign-out", async () => {
  const app = start({ API_URL: `${server.url}/api` });
  // Nobody in this test asks for the configuration: the action comes from the background loop,
  // which publishes the request once its update is stored.
  const fetched = app.next(ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED);
  await app.request(createAction(APP__INITIALIZE));
  const { remoteConfig } = (await fetched) as { remoteConfig: { sync: object } };
  // The expected value is taken from the server itself, so the test does not depend on particular
  // contents.
  const { body } = await server.call("GET /api/get-remote-config");
  expect(remoteConfig.sync).toEqual(body.remoteConfig.sync);
  const sharedDb = app.database.getDb("shared");
  expect(await app.models.remoteConfigModel.getLastFetchTime(sharedDb)).toBeGreaterThan(1.7e9);
  // The table is emptied by hand, and the success of a sign-out is then merely announced. The
  // fetch time found at the end must therefore come from a new update.
  await sharedDb.transaction((transaction) => app.models.sessionModel.deleteAllSessionValues(transaction));
  const again = app.next(ActionType.REMOTE_CONFIG__UPDATE_SUCCEEDED);
  app.bus.publish(createAction(ActionType.USER__SIGN_OUT_SUCCEEDED));
  await again;
  expect(await app.models.remoteConfigModel.getLastFetchTime(sharedDb)).not.toBeNull();
});

test("a change of the system's appearance is announced", async () => {
  const app = start({ API_URL: `${server.url}/api` });
  // No start-up is requested here, because the listener is active as soon as the core is built.
  const changed = app.next(ActionType.THEME__SYSTEM_MODE_CHANGED);
  appearance.setSystemScheme("dark");
  expect(await changed).toEqual({ systemMode: "dark" });
});
