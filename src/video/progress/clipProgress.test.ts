/*
 * Runs the app against a local server to check that unsent plays survive failed fetches and that
 * merging never undoes progress. `open` wraps the app in shortcuts, and the tests compare what the
 * store shows with what the server holds.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { httpClient } from "@/core/request/httpClient";
import { networkError } from "@/core/request/networkError";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { USER_ID } from "@/database/testing/createLearner";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { openVideoApp } from "../testing/openVideoApp";
import { ClipProgressApi } from "./ClipProgressApi";
import { ClipProgressKeeper } from "./ClipProgressKeeper";
import type { ClipEntries } from "./GameEntry";

const clip = { videoId: "v", cutClipId: "c" };
const finished = { isStart: true, isFinish: true, percent: 1, point: 40, timeSpend: 60 };
const begun = { isStart: true, isFinish: false, percent: 0.25, point: 0, timeSpend: 5 };
/**
 * Spelled out with the user id, as the keeper stores each learner's plays under a separate key.
 */
const UNSENT = `UNSENT_CLIP_PROGRESS_${USER_ID}`;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
  setFailureReporter(() => {});
});
afterAll(() => server.close());
afterEach(() => jest.restoreAllMocks());

async function open() {
  const app = await openVideoApp(server);
  const request = jest.mocked(httpClient.request);
  // Taken before answerFetches replaces it, so that the replacement can still reach the server.
  const works = request.getMockImplementation()!;
  return {
    ...app,
    save: (progress: ClipEntries) => app.ask(ActionType.VIDEO_GAME__PROGRESS_SAVE, { ...clip, progress }),
    fetch: () => app.ask(ActionType.VIDEO_GAME__PROGRESS_FETCH, clip),
    getShown: () => app.rootStore.setStore.videoGameProgress?.progress,
    getSent: async () => (await ClipProgressApi.getOfVideo("v", app.token))[0]?.videoGameProgress,
    // Goes straight to the API, so the app's keeper does not hear of it, just as with a second
    // device.
    playElsewhere: (videoGameProgress: ClipEntries) =>
      ClipProgressApi.update({ videoId: "v", cutclipId: "c", videoGameProgress }, app.token),
    answerFetches: (answer?: () => Promise<unknown>) =>
      request.mockImplementation(async (asked) => {
        // The real request is made even when its data is then replaced; other URLs pass through
        // unchanged.
        const real = await works(asked);
        return answer && asked.url.includes("get-video-game") ? { ...real, data: await answer() } : real;
      }),
    restart: async () => {
      await app.signOut();
      await app.signIn();
      await whenIdle();
    },
  };
}

test.each([
  ["fails", () => Promise.reject(networkError())],
  ["brings nonsense", async () => "<html>"],
])(
  "a play after a fetch that %s costs no other game, and is sent once the record can be had",
  async (_, answer) => {
    const app = await open();
    await app.playElsewhere({ listen: finished, quiz: finished });
    app.answerFetches(answer);
    expect((await app.fetch()).errorCode).toBeDefined();
    // Sending needs a fresh record first, so this save cannot reach the server and both games wait
    // on the device.
    await app.save({ listen: begun, write: finished });
    // No quiz yet: the device has never received the record that holds it.
    expect(app.getShown()).toEqual({ listen: begun, write: finished });

    await app.restart();
    await app.fetch();
    expect(app.getShown()).toEqual({ listen: begun, write: finished });
    // Same device, other user id, so none of the waiting plays show up. The token function is not
    // called, as getKnown does not ask the server.
    expect(await new ClipProgressKeeper("the next learner", async () => "").getKnown("v")).toEqual([]);

    // Has to come before getSent, which fetches through the same mocked client.
    app.answerFetches();
    expect(await app.getSent()).toEqual({ listen: finished, quiz: finished });
    app.bus.publish(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected: true }));
    await until(() => app.getShown()?.quiz);
    // The finished listen wins over the later begun one: 0 points fall back to 40, and the time is
    // the larger of 60 and 5.
    const all = { listen: finished, quiz: finished, write: finished };
    expect([app.getShown(), await app.getSent()]).toEqual([all, all]);
    // The key is deleted, not left with an empty list, once nothing waits.
    expect(await KeyValueStorage.getObject(UNSENT)).toBeUndefined();
  },
);

test("a save does not take back what another device has played meanwhile", async () => {
  const app = await open();
  await app.save({ quiz: begun });
  const further = { ...begun, percent: 0.75, point: 30 };
  await app.playElsewhere({ quiz: further });
  // Quiz equals what the keeper last fetched, so it is not news and only listen is sent. Were it
  // sent as well, its 0.25 would replace the 0.75 from elsewhere.
  await app.save({ quiz: begun, listen: begun });
  expect(await app.getSent()).toEqual({ quiz: further, listen: begun });
  expect(httpClient.request).toHaveBeenCalledWith(
    expect.objectContaining({ data: expect.objectContaining({ token: app.token }) }),
  );
});
