/*
 * Plays the shadowing game against a test server, with speech recognition that hears whatever text
 * it is given. A helper opens the game, for a whole video or for one cut clip, and adds a way to
 * say a line. The tests follow place, points and stored entry over several plays, the grade of a
 * cut clip, and a device that can't understand speech.
 */
import { when } from "mobx";
import { Grade } from "@/core/enums/Grade";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import { files } from "@/platform/files";
import { speechRecognition } from "@/platform/speech-recognition/index.node";
import type { DialogLine } from "@/state/video/VideoRecord";
import { openVideoApp } from "@/video/testing/openVideoApp";
import { startTestServer, type TestServer } from "../../../../local-server/testing/startTestServer";
import { getClipEntries } from "../frame/getClipEntries";
import { ObservableSpokenClipScreen } from "../frame/ObservableClipGameScreen";
import { openClipGame } from "../testing/openClipGame";
import { SpeakingVideoGameScreenDelegate } from "./SpeakingVideoGameScreenDelegate";

// Nobody knows them here, and the wait for them would outlast the tests.
jest.mock("@/exercises/speaking/getPronuns", () => ({ getPronuns: async () => ({}) }));

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
// Recognition and the mocked functions are shared by the tests of this file. Without this, the one
// that switches recognition off would change those run after it.
afterEach(() => {
  speechRecognition.isInstalled = true;
  jest.restoreAllMocks();
});

type App = Awaited<ReturnType<typeof openVideoApp>>;

/**
 * With a clip id the game is opened for that cut clip, and without one for the whole video.
 */
async function speak(app: App, cutClipId?: string) {
  const game = await openClipGame(
    app,
    ProgressGameType.SHADOW,
    ObservableSpokenClipScreen<DialogLine>,
    SpeakingVideoGameScreenDelegate,
    { cutClipId },
  );
  const { delegate } = game;
  const say = async (text: string) => {
    // Set before the engine starts, as this is what the coming try will hear.
    speechRecognition.next = text;
    await delegate.speakingQuestion.engine.start();
  };
  return { ...game, say };
}

/**
 * Undefined until the first save, so the tests wait for it before they compare.
 */
const getEntry = ({ rootStore }: App) => getClipEntries(rootStore.setStore, { videoId: "v" })?.shadow;

test("a line counts in full once it was said, however well; the next play begins behind it", async () => {
  const app = await openVideoApp(server);
  const first = await speak(app);
  const { speakingQuestion } = first.delegate;
  first.delegate.nextQuestion();
  await first.say("");
  first.delegate.nextQuestion();
  // Going on is refused before anything was said, and also after a try in which nothing was heard.
  expect(first.screen.gameIdx).toBe(0);
  await first.say("something else");
  expect(speakingQuestion.result?.score).toBeLessThan(50);
  // A second try that comes to nothing does not take the first away.
  speakingQuestion.tryQuestionAgain();
  first.delegate.nextQuestion();
  expect([first.screen.gameIdx, first.screen.point, first.screen.result]).toEqual([1, 30, undefined]);
  first.quit();
  await when(() => getEntry(app) !== undefined);
  // The entry names the line to go on with, 1, and lists the one that was said, 0.
  expect(getEntry(app)).toMatchObject({ currentIndex: 1, strArr: [0], point: 30, isFinish: false });

  const second = await speak(app);
  expect([second.screen.gameIdx, second.screen.point]).toEqual([1, 30]);
  second.delegate.skip();
  await second.say("Good night Sam");
  expect(second.delegate.speakingQuestion.result?.score).toBe(100);
  second.delegate.nextQuestion();
  expect(second.screen.observableCongratScreen.show).toBe(true);
  await when(() => getEntry(app)?.point === 60);
  expect(getEntry(app)).toMatchObject({ isFinish: false, strArr: [0, 2] });
  // The 60 holds both lines said so far, also the one from the play that was quit. The third play
  // reports just the 30 it adds, which makes the 90 of the entry.
  expect(second.timer.updateLearningPointInVideo).toHaveBeenCalledWith(60, 1);

  // The line that was left out is all that is left to say, and to earn.
  const third = await speak(app);
  // With 0 and 2 said, the first gap is 1, and the play begins there.
  expect(third.screen.gameIdx).toBe(1);
  await third.say("We are late");
  third.delegate.nextQuestion();
  await when(() => getEntry(app)?.isFinish === true);
  expect(getEntry(app)).toMatchObject({ percent: 1, strArr: [0, 1, 2], point: 90 });
  expect(third.timer.updateLearningPointInVideo).toHaveBeenCalledWith(30, 1);
  expect(third.timer.checkMatchPoint).toHaveBeenCalledWith({
    score: 90,
    total: 5,
    pointPerQuestion: 50,
    game: "shadowing",
    where: "review_video",
  });
});

// With nothing said no grade is saved. With one line said well and the rest skipped, the clip gets
// the best result of that one line, not an average over all.
test.each([
  [0, []],
  [1, [["clip", Grade.SUPERB]]],
])("skipped lines don't count in the grade: %i said", async (said, grades) => {
  const { screen, delegate, say, review } = await speak(await openVideoApp(server), "clip");
  if (said > 0) await say("I have it");
  // With nothing said this call changes nothing, so both rows can share the same steps.
  delegate.nextQuestion();
  // The question becomes empty after the last line, which ends the loop.
  while (screen.question) delegate.skip();
  expect(review.save.mock.calls).toEqual(grades);
  expect(screen.observableCongratScreen).toMatchObject({ show: true, nextGame: ProgressGameType.LISTEN });
});

test("whoever quits before the first line is over begins with it", async () => {
  const app = await openVideoApp(server);
  const first = await speak(app);
  first.quit();
  await when(() => getEntry(app) !== undefined);
  // Nothing was said, so the first line without a mark is the very first.
  expect((await speak(app)).screen.gameIdx).toBe(0);
});

test("where speech can't be understood, a recording is enough", async () => {
  const { screen, delegate } = await speak(await openVideoApp(server));
  speechRecognition.isInstalled = false;
  jest.spyOn(files, "exists").mockResolvedValue(true);
  const { engine } = delegate.speakingQuestion;
  // Kept as a promise and awaited after the stop, because the recording would otherwise have no
  // one to end it.
  const end = engine.start();
  // The stop has to wait for the recording state, or there would be no recording to end.
  await when(() => engine.status === STATUS.recording);
  engine.stop();
  await end;
  delegate.nextQuestion();
  expect([screen.gameIdx, screen.point]).toEqual([1, 30]);
});
