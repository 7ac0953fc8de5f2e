import { when } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { files } from "@/platform/files";
import { speechRecognition } from "@/platform/speechRecognition/index.node";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { VideoConverter } from "@/state/terms/VideoConverter";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { openVideoApp } from "@/video/testing/openVideoApp";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { ClipBookDelegate } from "./cut/ClipBookDelegate";
import { createCutClip } from "./cut/createCutClip";
import { openClip } from "./cut/openClip";
import { toClip } from "./cut/toClip";
import type { ObservableClipGameScreen } from "./frame/ObservableClipGameScreen";
import { ListeningDelegate } from "./listening/ListeningDelegate";
import { ObservableListeningScreen } from "./listening/ObservableListeningScreen";
import type { ProgressGameParams } from "./progress/ProgressGameParams";
import { ClipQuizDelegate } from "./quiz/ClipQuizDelegate";
import { ObservableClipQuizScreen } from "./quiz/ObservableClipQuizScreen";
import { ObservableRolePlayScreen } from "./role-play/ObservableRolePlayScreen";
import { RolePlayDelegate } from "./role-play/RolePlayDelegate";
import { openClipGame } from "./testing/openClipGame";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

type App = Awaited<ReturnType<typeof openVideoApp>>;

const isLoaded = ({ observableVideoDetailScreen: video }: ObservableClipGameScreen) =>
  when(() => video.fetchState === ActivityState.INACTIVE);

async function listen(app: App) {
  const game = await openClipGame(app, ProgressGameType.LISTEN, ObservableListeningScreen, ListeningDelegate);
  await isLoaded(game.screen);
  return game;
}

async function build(app: App, restart = false) {
  const game = await openClipGame(
    app,
    ProgressGameType.QUIZ,
    ObservableClipQuizScreen,
    ClipQuizDelegate,
    restart,
  );
  const { screen, delegate } = game;
  await isLoaded(screen);
  const tap = (text: string) =>
    delegate.onClickItem(screen.question!.parseSub.find((word) => word.text === text)!);
  /** Finds the line, after so many wrong words. */
  const answer = (mistakes = 0) => {
    const words = screen.question!.parseWord;
    for (let count = 0; count < mistakes; count++) tap(words[1]!.text);
    for (const { text } of words) tap(text);
    delegate.nextQuestion();
  };
  return { ...game, tap, answer };
}

const progressOf = (app: App) => app.rootStore.setStore.videoGameProgress?.progress ?? {};

test("lines that were left out come back at the end, and none counts twice", async () => {
  const app = await openVideoApp(server);
  const { screen, delegate } = await listen(app);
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
  expect(screen.observableCongratScreen.show).toBe(false);
  delegate.goOn();
  expect([screen.observableCongratScreen.show, screen.point]).toEqual([true, 40]);
  await when(() => "listen" in progressOf(app));
  expect(progressOf(app).listen).toMatchObject({ isFinish: true, percent: 1, listenedArr: [0, 1, 2, 3] });
});

test("whoever quits goes on at the same line with the same points; the other games are kept", async () => {
  const app = await openVideoApp(server);
  const first = await listen(app);
  first.delegate.goOn();
  first.quit();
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
  second.quit();
  await when(() => "quiz" in progressOf(app));
  expect(progressOf(app)).toMatchObject({
    listen: { percent: 0.25, currentIndex: 1 },
    quiz: { point: 10, currentIndex: 1, isFinish: false },
  });

  const third = await build(app);
  expect([third.screen.gameIdx, third.screen.point]).toEqual([1, 10]);
  third.answer();
  third.answer(2);
  expect(third.screen.point).toBe(30);
  expect(third.screen.observableCongratScreen).toMatchObject({ show: true });
  await when(() => (progressOf(app).quiz as { isFinish: boolean }).isFinish);

  const again = await build(app);
  expect([again.screen.gameIdx, again.screen.point]).toEqual([0, 0]);
  again.quit();
  await when(() => (progressOf(app).quiz as { point: number }).point === 30);
  expect(progressOf(app).quiz).toMatchObject({ isFinish: true, percent: 1 });
});

test("a game asks for what is known of its clip while the store holds another one", async () => {
  const app = await openVideoApp(server);
  const first = await listen(app);
  first.delegate.goOn();
  first.quit();
  await when(() => "listen" in progressOf(app));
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
  await new Promise<void>((onAddSucceeded, onAddFailed) =>
    book.addCutClip(cut, video.title, { onAddSucceeded, onAddFailed }),
  );
  const clips = await new Promise<Parameters<typeof toClip>[1][]>((resolve) => book.getClips("v", resolve));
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
  const params = await new Promise<ProgressGameParams>((resolve) =>
    open("an-umbrella-for-two", (name, params) => {
      if (name === ScreenName.PROGRESS_GAME_SCREEN) resolve(params as ProgressGameParams);
    }),
  );
  expect(params).toMatchObject({ cutClipId: "clip", isCutted: true, videoDetail: { title: "Late again" } });
  expect(params.videoDetail.dialogLines).toHaveLength(2);
  hideMessage();
  const push = jest.fn();
  open("gone", push);
  await when(() => shownMessage.get()?.kind === "snackBar");
  expect(push).not.toHaveBeenCalled();
});

test("the learner's voice takes the place of the speaker's wherever it was recorded", async () => {
  const app = await openVideoApp(server);
  const { screen, delegate } = await openClipGame(
    app,
    ProgressGameType.ROLE_PLAY,
    ObservableRolePlayScreen,
    RolePlayDelegate,
  );
  await isLoaded(screen);
  expect(screen.questions.map(({ word }) => word)).toEqual(["I have it", "We are late Good night Sam"]);
  delegate.skip();
  speechRecognition.next = "We are late good night Sam";
  jest.spyOn(files, "exists").mockResolvedValue(true);
  await screen.engine?.start();
  expect([screen.score, screen.recordings.get(1)]).toEqual([
    100,
    expect.objectContaining({ cueStart: 2000, cueEnd: 4000 }),
  ]);
  delegate.nextQuestion();
  expect([screen.finishRolePlay, screen.point]).toEqual([true, 40]);

  const { player } = screen.observableVideoDetailScreen;
  player.onPlayingChange(true);
  const heard = [0, 0.5, 2, 2.5, 3.9, 4].map((seconds) => {
    player.onTime(seconds);
    return screen.playingTurn;
  });
  expect(heard).toEqual([-1, -1, -1, 1, 1, -1]);
  delegate.onEndGame();
  expect(screen.observableCongratScreen.show).toBe(true);
  delegate.stop();
});
