/*
 * Plays the shadowing game against a test server, with speech recognition that hears whatever text
 * the test puts in. A helper opens the game and adds a way to say a line. The tests then check the
 * place, the points and the stored entry, also over two plays of one app, where the second has to
 * pick up what the first left behind.
 */
import { when } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { files } from "@/platform/files";
import { speechRecognition } from "@/platform/speechRecognition/index.node";
import type { DialogLine } from "@/state/video/VideoRecord";
import { openVideoApp } from "@/video/testing/openVideoApp";
import { startTestServer, type TestServer } from "../../../../local-server/testing/startTestServer";
import { STATUS } from "../../framework/speakingConstants";
import { getClipEntries } from "../frame/getClipEntries";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import { openClipGame } from "../testing/openClipGame";
import { ClipSpeakingDelegate } from "./ClipSpeakingDelegate";

// Nobody knows them here, and the wait for them would outlast the tests.
jest.mock("../../speak/getPronuns", () => ({ getPronuns: async () => ({}) }));

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
// The last test switches recognition off and fakes a file check. Both are shared by the whole
// file, so they are put back after each test.
afterEach(() => {
  speechRecognition.isInstalled = true;
  jest.restoreAllMocks();
});

type App = Awaited<ReturnType<typeof openVideoApp>>;

async function speak(app: App) {
  const game = await openClipGame(
    app,
    ProgressGameType.SHADOW,
    ObservableClipQuestionScreen<DialogLine>,
    ClipSpeakingDelegate,
  );
  const { screen, delegate } = game;
  // Waits until the video's details are no longer being fetched, so the tests don't act on a game
  // that is still loading.
  await when(() => screen.observableVideoDetailScreen.fetchState === ActivityState.INACTIVE);
  const say = async (text: string) => {
    // The text has to be in place before the engine starts, as it is what this try will hear.
    speechRecognition.next = text;
    await delegate.speakGameDelegate.engine.start();
  };
  return { ...game, say };
}

/**
 * Undefined until something has been stored for the video, which is why the tests wait for it
 * after quitting.
 */
const getEntry = ({ rootStore }: App) => getClipEntries(rootStore.setStore, { videoId: "v" })?.shadow;

test("a line counts in full once it was said, however well; the next play begins behind it", async () => {
  const app = await openVideoApp(server);
  const first = await speak(app);
  const { speakGameDelegate } = first.delegate;
  first.delegate.nextQuestion();
  await first.say("");
  first.delegate.nextQuestion();
  // Neither silence nor an empty result counts as said, so both calls above leave the game at the
  // first line.
  expect(first.screen.gameIdx).toBe(0);
  await first.say("something else");
  expect(speakGameDelegate.result?.score).toBeLessThan(50);
  // A second try that comes to nothing does not take the first away.
  speakGameDelegate.tryQuestionAgain();
  first.delegate.nextQuestion();
  expect([first.screen.gameIdx, first.screen.point, first.screen.result]).toEqual([1, 30, undefined]);
  first.quit();
  await when(() => getEntry(app) !== undefined);
  // One line is done, so the entry names index 1 - 1 = 0, and the next play begins at 0 + 1 = 1.
  expect(getEntry(app)).toMatchObject({ currentIndex: 0, strArr: [0], point: 30, isFinish: false });

  const second = await speak(app);
  expect([second.screen.gameIdx, second.screen.point]).toEqual([1, 30]);
  second.delegate.skip();
  await second.say("Good night Sam");
  expect(second.delegate.speakGameDelegate.result?.score).toBe(100);
  second.delegate.nextQuestion();
  expect(second.screen.observableCongratScreen.show).toBe(true);
  await when(() => getEntry(app)?.isFinish === true);
  expect(getEntry(app)).toMatchObject({ percent: 1, strArr: [0, 1, 2], point: 60 });
});

test("whoever quits before the first line is over begins with it", async () => {
  const app = await openVideoApp(server);
  const first = await speak(app);
  first.quit();
  await when(() => getEntry(app) !== undefined);
  // With no line done the entry holds -1 and an empty list. The list still counts as present, so
  // the place is -1 + 1 = 0.
  expect((await speak(app)).screen.gameIdx).toBe(0);
});

test("where speech can't be understood, a recording is enough", async () => {
  const { screen, delegate } = await speak(await openVideoApp(server));
  speechRecognition.isInstalled = false;
  jest.spyOn(files, "exists").mockResolvedValue(true);
  const { engine } = delegate.speakGameDelegate;
  // Not awaited yet: the recording ends when it is stopped, and that happens further down.
  const end = engine.start();
  await when(() => engine.status === STATUS.recording);
  engine.stop();
  await end;
  delegate.nextQuestion();
  expect([screen.gameIdx, screen.point]).toEqual([1, 30]);
});
