/*
 * Plays the clip games against a local test server and checks what they show, award and store. The
 * helpers open a game inside an app and drive its delegate as a learner would. Progress reaches
 * the store some time after a game saves it, so the tests wait for it before reading. Games opened
 * one after another in the same app share that progress, which is how going on and starting anew
 * are tested. The server is shared by the whole file, while each test opens an app of its own.
 */
import { runInAction, when } from "mobx";
import { Grade } from "@/core/enums/Grade";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { until } from "@/core/testing/until";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { VideoConverter } from "@/video/catalogue/VideoConverter";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import { toClip } from "@/video/clip-book/toClip";
import { WatchedVideoDelegate } from "@/video/detail/WatchedVideoDelegate";
import type { GameEntry } from "@/video/progress/GameEntry";
import { openVideoApp } from "@/video/testing/openVideoApp";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { createCutClip } from "./cut/createCutClip";
import { openClip } from "./cut/openClip";
import { ObservableClipQuestionScreen } from "./frame/ObservableClipGameScreen";
import {
  ActiveListeningScreenDelegate,
  ObservableActiveListeningScreen,
} from "./listening/ActiveListeningScreenDelegate";
import {
  ObservableProgressGameScreen,
  type ProgressGameParams,
  ProgressGameScreenDelegate,
} from "./progress/ProgressGameScreenDelegate";
import {
  ObservableQuizVideoGameScreen,
  QuizVideoGameScreenDelegate,
} from "./quiz/QuizVideoGameScreenDelegate";
import { openClipGame } from "./testing/openClipGame";
import {
  type ClipWritingQuestion,
  WritingVideoGameScreenDelegate,
} from "./writing/WritingVideoGameScreenDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

type App = Awaited<ReturnType<typeof openVideoApp>>;

/**
 * Without a cutClipId the game is opened on the clip as a whole; with one, progress is kept for
 * that cut.
 */
const listen = (app: App, cutClipId?: string) =>
  openClipGame(app, ProgressGameType.LISTEN, ObservableActiveListeningScreen, ActiveListeningScreenDelegate, {
    cutClipId,
  });

/**
 * Opens the quiz, in which a line is put together from its words, and adds two helpers that act on
 * the question shown at the moment of the call.
 */
async function build(app: App, cutClipId?: string) {
  const game = await openClipGame(
    app,
    ProgressGameType.QUIZ,
    ObservableQuizVideoGameScreen,
    QuizVideoGameScreenDelegate,
    { cutClipId },
  );
  const { screen, delegate } = game;
  // Takes the first offered word with this text, so a question must be open and must offer the
  // word.
  const tap = (text: string) =>
    delegate.onClickItem(screen.question!.parseSub.find((word) => word.text === text)!);
  /** Finds the line, after so many wrong words. */
  const answer = (mistakes = 0) => {
    const words = screen.question!.parseWord;
    // The second word is tapped while the first is still due, which makes each of these taps a
    // mistake. This needs a line of at least two words whose first two differ.
    for (let count = 0; count < mistakes; count++) tap(words[1]!.text);
    for (const { text } of words) tap(text);
    // Only this step leaves the line; tapping its last word does not.
    delegate.nextQuestion();
  };
  return { ...game, tap, answer };
}

/**
 * Gives an empty object while the store has no progress, so the waits can test for a key at once.
 */
const progressOf = (app: App) => app.rootStore.setStore.videoGameProgress?.progress ?? {};

test("lines that were left out come back at the end, and none counts twice", async () => {
  const app = await openVideoApp(server);
  const { screen, delegate, review } = await listen(app, "clip");
  delegate.onLoop();
  delegate.goOn();
  delegate.goOn();
  expect([screen.currentIndex, screen.point]).toEqual([0, 10]);
  delegate.onLoop();
  delegate.goOn();
  expect(screen.currentIndex).toBe(1);
  delegate.goToLine(3);
  delegate.goOn();
  expect(screen.currentIndex).toBe(1);
  delegate.goOn();
  delegate.goOn();
  // Two more steps are not enough to finish; the third one is.
  expect(screen.isFinished).toBe(false);
  delegate.goOn();
  // The game is over at this point, but the congratulation waits until a grade has been given.
  expect([screen.isFinished, screen.observableCongratScreen.show]).toEqual([true, false]);
  delegate.askForGrade();
  delegate.setGrade(Grade.FAIR);
  delegate.onEndGame();
  // The repeated call must have no effect: the review is saved once, and the points stay at 40,
  // which is 10 for each of the four lines.
  delegate.onEndGame();
  expect(review.save.mock.calls).toEqual([["clip", Grade.FAIR]]);
  expect([screen.observableCongratScreen.show, screen.point]).toEqual([true, 40]);
  await when(() => "listen" in progressOf(app));
  expect(progressOf(app).listen).toMatchObject({ isFinish: true, percent: 1, listenedArr: [0, 1, 2, 3] });
});

test("whoever quits goes on at the same line with the same points; the other games are kept", async () => {
  const app = await openVideoApp(server);
  const first = await listen(app);
  first.delegate.goOn();
  first.quit();
  // The order counts: the game is closed before the quit is reported.
  expect(first.left).toEqual(["closed", "quit"]);
  await when(() => "listen" in progressOf(app));

  const second = await build(app);
  expect(second.screen.questions.map(({ subtitle }) => subtitle)).toEqual([
    "I have it",
    "We are late",
    "Good night Sam",
  ]);
  second.answer(1);
  // This line is found, but not yet left.
  for (const { text } of second.screen.question!.parseWord) second.tap(text);
  // The first line brought 10 of 20 points because of one mistake. The second has all its words
  // but was never left, so neither its points nor its step may be saved.
  second.quit();
  await when(() => "quiz" in progressOf(app));
  // One of four lines heard makes 0.25. The listening entry must survive the saving of the quiz.
  expect(progressOf(app)).toMatchObject({
    listen: { percent: 0.25, currentIndex: 1 },
    quiz: { point: 10, currentIndex: 1, isFinish: false },
  });

  const third = await build(app);
  expect([third.screen.gameIdx, third.screen.point]).toEqual([1, 10]);
  third.answer();
  third.answer(2);
  // The 10 points from before, 20 for a line without mistakes and nothing for the one with two
  // mistakes make 30.
  expect(third.screen.point).toBe(30);
  expect(third.screen.observableCongratScreen).toMatchObject({ show: true });
  await when(() => (progressOf(app).quiz as { isFinish: boolean }).isFinish);

  const again = await build(app);
  // A finished game starts again from the first line with no points.
  expect([again.screen.gameIdx, again.screen.point]).toEqual([0, 0]);
  again.quit();
  // Quitting the new play at 0 points must not replace the finished result with its 30 points.
  await when(() => (progressOf(app).quiz as { point: number }).point === 30);
  expect(progressOf(app).quiz).toMatchObject({ isFinish: true, percent: 1 });
});

test("a play without a single right line finishes nothing, and begins anew", async () => {
  const app = await openVideoApp(server);
  const first = await build(app, "hard");
  // Two mistakes on a line take away all its points. The loop ends when no question is left after
  // the last line.
  while (first.screen.question) first.answer(2);
  expect(first.screen.observableCongratScreen.show).toBe(true);
  await when(() => progressOf(app).quiz !== undefined);
  expect(progressOf(app).quiz).toMatchObject({ isFinish: false, percent: 0 });
  expect((await build(app, "hard")).screen.gameIdx).toBe(0);
});

test("a play that is cut short goes on where it was, and its time counts once", async () => {
  const app = await openVideoApp(server);
  const first = await build(app, "cut short");
  // The timer's value is a running total: 5 seconds after the first line and 8 after the second.
  // The stored time must be 8 and not the sum of 13.
  for (const seconds of [5, 8]) {
    runInAction(() => {
      first.screen.observableLearningTimer.seconds = seconds;
    });
    first.answer();
  }
  // Nobody quits here, so this progress can only come from the saving done while playing.
  await when(() => (progressOf(app).quiz as GameEntry | undefined)?.currentIndex === 2);
  expect(progressOf(app).quiz).toMatchObject({ isFinish: false, timeSpend: 8 });
  const { screen } = await build(app, "cut short");
  // Two lines at 20 points each give 40, and the third line is next.
  expect([screen.gameIdx, screen.point]).toEqual([2, 40]);
});

test("a game asks for what is known of its clip while the store holds another one", async () => {
  const app = await openVideoApp(server);
  const first = await listen(app);
  first.delegate.goOn();
  first.quit();
  await when(() => "listen" in progressOf(app));
  // Puts the progress of another video in the store. The quiz must not build on it: its write
  // entry may not turn up below, while the listening entry saved earlier has to come back.
  app.rootStore.setStore.videoGameProgress = { videoId: "other", cutClipId: "", progress: { write: {} } };
  const second = await build(app);
  second.answer();
  second.quit();
  await when(() => "quiz" in progressOf(app));
  expect(Object.keys(progressOf(app)).sort()).toEqual(["listen", "quiz"]);
});

test("a clip comes out of its book as it was cut", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const book = new ClipBookDelegate(bus, rootStore.setStore, rootStore.userStore);
  const dialogLines = ["One", "Two, [too]", "Three"].map((transcript, index) => ({
    seq: index,
    transcript,
    cueStart: index * 1000,
    cueEnd: index * 1000 + 900,
  }));
  const video = { _id: "v", title: "Counting", image: "a.png", dialogLines };
  const cut = createCutClip(video, { start: 1, end: 2 }, "Rain, [again]");
  await book.addCutClip(cut, video.title);
  const clips = (await book.loadClipbookById("v"))!;
  // Sets aside the fields that are not compared with the stored clip; the rest must match.
  const { clipStart, clipEnd, isCutClip, firstLine, ...facts } = cut;
  expect(clips).toMatchObject([facts]);
  expect(toClip({ videoId: "v", videoDetail: video }, clips[0]!)).toMatchObject({
    cutClipId: cut._id,
    videoDetail: { title: "Rain, [again]", startSec: 1, stopSec: 2.9, dialogLines: dialogLines.slice(1) },
  });
});

test("a clip is played out of its book, and says why when its video is gone", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const open = (videoId: string, push: (name: string, params: object) => void) => {
    const record = { videoId, title: "Late%20again", startSubIndex: 3, endSubIndex: 4 };
    openClip(new VideoConverter().convert(record, "clip") as SavedTerm, bus, { push } as never, rootStore);
  };
  // Opening a clip returns before the screen is pushed, so the promise settles on the push of the
  // progress screen and hands over its params.
  const params = await new Promise<ProgressGameParams>((resolve) =>
    open("an-umbrella-for-two", (name, params) => {
      if (name === ScreenName.PROGRESS_GAME_SCREEN) resolve(params as ProgressGameParams);
    }),
  );
  expect(params).toMatchObject({ cutClipId: "clip", isCut: true, videoDetail: { title: "Late again" } });
  expect(params.videoDetail.dialogLines).toHaveLength(2);
  // Clears any message still shown, so the wait below can only be met by a new one.
  hideMessage();
  const push = jest.fn();
  open("gone", push);
  await when(() => shownMessage.get()?.kind === "snackBar");
  expect(shownMessage.get()).toMatchObject({ text: strings.Video_not_found });
  // A missing video leads to the message alone, with no screen opened.
  expect(push).not.toHaveBeenCalled();
});

test("listening counts as learning time only while the clip plays", async () => {
  const { screen, delegate, dialogs, timer } = await listen(await openVideoApp(server));
  const { player } = screen.observableVideoDetailScreen;
  const calls = () => [timer.pauseTimer.mock.calls.length, timer.resumeTimer.mock.calls.length];
  player.onReady(4);
  // A clip that is ready but not playing already pauses the timer.
  expect(calls()).toEqual([1, 0]);
  player.onPlayingChange(true);
  player.onPlayingChange(false);
  // Playing resumes the timer once, and stopping pauses it a second time.
  expect(calls()).toEqual([2, 1]);
  delegate.backToMain();
  // Closing the question about leaving must not resume the timer, because the clip itself is not
  // playing.
  dialogs.at(-1)?.onClose?.();
  expect(timer.resumeTimer).toHaveBeenCalledTimes(1);
});

test("a wrong word stops showing so by itself", async () => {
  const { screen, tap } = await build(await openVideoApp(server));
  // The line begins with another word, so this tap is a mistake.
  tap("it");
  expect(screen.wrongId).toBeDefined();
  // No further tap is made: the mark has to go away without one, while the try stays counted.
  await when(() => screen.wrongId === undefined);
  expect(screen.reTryTimes).toBe(1);
});

test("a written line earns all at the first try, half at the second, then nothing; the next play goes on", async () => {
  const app = await openVideoApp(server);
  const write = () =>
    openClipGame(
      app,
      ProgressGameType.WRITE,
      ObservableClipQuestionScreen<ClipWritingQuestion>,
      WritingVideoGameScreenDelegate,
    );
  // Plays the given tries on the current line, then asks for the next one and reports where the
  // game stands.
  const answer = ({ screen, delegate }: Awaited<ReturnType<typeof write>>, ...tries: boolean[]) => {
    for (const isCorrect of tries) delegate.onAnswer(isCorrect);
    delegate.nextQuestion();
    return [screen.gameIdx, screen.point];
  };
  const first = await write();
  expect(answer(first, true)).toEqual([1, 30]);
  // After one wrong try the game stays on the line and the points do not change.
  expect(answer(first, false)).toEqual([1, 30]);
  // Right at the second try earns half of 30, so 30 becomes 45.
  expect(answer(first, true)).toEqual([2, 45]);
  first.quit();
  await when(() => "write" in progressOf(app));
  const second = await write();
  expect(answer(second, false, false, false)).toEqual([3, 45]);
  expect(second.screen.observableCongratScreen.show).toBe(true);
});

test("every way out of the question about a long video leads to the game that was chosen", async () => {
  // Fixes the place reached in the video at 200 seconds, around which the clip of one minute is
  // cut.
  jest.spyOn(WatchedVideoDelegate.prototype, "open").mockResolvedValue(200);
  const { bus, rootStore } = await openVideoApp(server);
  // Forty lines of 10 seconds each add up to the 400 seconds of the video.
  const dialogLines = Array.from({ length: 40 }, (_, seq) => ({
    seq,
    transcript: `Line ${seq}`,
    cueStart: seq * 10_000,
    cueEnd: (seq + 1) * 10_000,
  }));
  const videoDetail = { _id: "v", title: "Long", image: "a.png", duration: 400, dialogLines };
  // Sets up a new screen for each choice, selects the writing game and presses the given button of
  // the dialog. If the button were absent, nothing would be pressed and the expectations on push
  // would fail.
  const choose = (testID: string) => {
    const [navigatorDelegate, dialogDelegate] = [createFakeNavigator(), createFakeDialogs()];
    const passedProps = { videoId: "v", videoDetail, isCut: false };
    const observableScreen = new ObservableProgressGameScreen(passedProps);
    const delegate = new ProgressGameScreenDelegate(
      createFakeScreen({
        eventBus: bus,
        rootStore,
        passedProps,
        observableScreen,
        navigatorDelegate,
        dialogDelegate,
      }),
    );
    delegate.selectGame(ProgressGameType.WRITE);
    dialogDelegate.showChoiceDialog.mock.lastCall?.[0].buttonList
      ?.find((button) => button.testID === testID)
      ?.onPress?.();
    return navigatorDelegate.push;
  };
  const start = (clip: object) => [
    ScreenName.GAME_START_SCREEN,
    { gameType: ProgressGameType.WRITE, videoDetail: clip },
  ];
  expect(choose("FULL_VIDEO_BTN").mock.lastCall).toMatchObject(start({ duration: 400 }));

  const minute = choose("CURRENT_CLIP_BTN");
  // A mock's calls are not observable by MobX, so this waits with until and not with when.
  await until(() => minute.mock.lastCall);
  // 30 seconds to either side of 200 give 170 to 230.
  expect(minute.mock.lastCall).toMatchObject(start({ startSec: 170, stopSec: 230, duration: 60 }));

  const own = choose("CUT_CLIP_BTN");
  // Cutting one's own clip leads over another screen first. The test takes the callback from that
  // screen's params and calls it as if a cut had been made.
  const { goToGame } = own.mock.lastCall![1] as ParamsOf<ScreenName.CUT_CLIP_SCREEN>;
  goToGame(createCutClip(videoDetail, { start: 2, end: 3 }, ""));
  expect(own.mock.lastCall).toMatchObject(start({ startSubIndex: 2, endSubIndex: 3, duration: 20 }));
});
