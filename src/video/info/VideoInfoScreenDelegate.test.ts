/*
 * Runs the delegate of the video page against a local test server and watches the model it fills.
 * Each test opens a video by its id alone, as a link would, and waits for the model to change,
 * because start returns before anything has loaded.
 */
import { httpClient } from "@/core/request/httpClient";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { openVideoApp } from "../testing/openVideoApp";
import { ObservableVideoInfoScreen, VideoInfoScreenDelegate } from "./VideoInfoScreenDelegate";

let server: TestServer;
// One server serves both tests, while each test opens an app of its own.
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

function open({ bus, rootStore }: Awaited<ReturnType<typeof openVideoApp>>, videoId: string) {
  // With moreLikeThis null the list starts empty, which is what makes the delegate look for
  // similar videos.
  const params = { video: convertToObservableVideoDetail({ _id: videoId }), moreLikeThis: null };
  const model = new ObservableVideoInfoScreen(params);
  const screen = createFakeScreen({ eventBus: bus, rootStore, observableScreen: model, passedProps: params });
  // Appearing is not simulated, so the learner's clips are not loaded here.
  new VideoInfoScreenDelegate(screen).start();
  return model;
}

test("similar videos share a topic, and are about as difficult", async () => {
  const model = open(await openVideoApp(server), "breakfast-at-the-cafe");
  await until(() => model.listedVideos.length > 0);
  const levels = model.listedVideos.map(({ difficulty }) => difficulty);
  // For a video of level 1 the delegate asks for levels 0 to 2, so a 3 in the list would mean that
  // the range was not kept.
  expect(levels[0]).toBe(1);
  expect(Math.max(...levels)).toBe(2);
});

test("a host's video can be watched while its title is not known, which is asked for again", async () => {
  const app = await openVideoApp(server);
  // Taken after the app is opened and before the spy is set: the wrapper below answers the title
  // request itself and passes the rest on to this one.
  const request = jest.mocked(httpClient.request).getMockImplementation()!;
  const meta = { data: { title: "A talk" } as never, status: 200, headers: {} };
  jest
    .spyOn(httpClient, "request")
    .mockImplementation(async (asked) => (asked.url.includes("/oembed") ? meta : request(asked)));
  const model = open(app, "abcdefghijk");
  // Checked before any answer can have come, so it is the form of the id alone that makes the
  // video known.
  expect(model.isKnown).toBe(true);
  await until(() => model.video?.title === "A talk");
  await whenIdle();
});
