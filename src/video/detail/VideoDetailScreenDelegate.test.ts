/*
 * Plays videos through a real delegate, player and model against a local test server, and checks
 * what is saved, shown and opened. A test hands an app to openPlayer, waits on begin for the load,
 * and then acts as the video view would by calling the player's callbacks. Several players may be
 * opened in turn on one app, which shows what one viewing leaves for the next. Saved places are
 * read back through the event bus.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { Observer } from "@/core/observer/Observer";
import { networkError } from "@/core/request/networkError";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { VideoApi } from "../catalogue/VideoApi";
import { LinePlayer } from "../player/LinePlayer";
import { ObservableVideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { openVideoApp } from "../testing/openVideoApp";
import { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import type { VideoDetailParams } from "./VideoDetailParams";
import { VideoDetailScreenDelegate } from "./VideoDetailScreenDelegate";

const WHALES = "why-whales-sing";
const RAIN = "an-umbrella-for-two";
const GONE = "a-video-that-is-gone";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
/** A video that is left open would go on counting its time. */
const observers: Observer[] = [];
afterEach(async () => {
  // Saves are not awaited by the code that starts them, so they get time to end before the
  // observers and spies go.
  await whenIdle();
  for (const observer of observers.splice(0)) observer.unsubscribeAll();
  hideMessage();
  jest.restoreAllMocks();
});

type App = Awaited<ReturnType<typeof openVideoApp>>;

/**
 * Builds a screen and starts it at once. The first load begins before start returns, so fetchState
 * is already ACTIVE when a test calls begin. Player, model and observer are new with each call;
 * bus and stores belong to the app.
 */
function openPlayer({ bus, rootStore }: App, passedProps: VideoDetailParams) {
  const observer = new Observer();
  observers.push(observer);
  const player = new LinePlayer();
  // Play and pause report back at once, so isPlaying follows a call without a wait. Seek reports
  // nothing: the currentTime read after reopening a video is what the player itself keeps.
  player.connect({
    play: () => player.onPlayingChange(true),
    pause: () => player.onPlayingChange(false),
    seek() {},
  });
  const settings = new ObservableVideoDetailSettings(rootStore.userStore.settings.videoDetailSettings);
  const model = new ObservableVideoDetailScreen(player, settings);
  const navigatorDelegate = createFakeNavigator();
  const getLinkYt: GetLinkYt = async () => ({ url: "" });
  const delegate = new VideoDetailScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      observer,
      rootStore,
      passedProps,
      navigatorDelegate,
      observableScreen: model,
      props: { getLinkYt } as ScreenProps<VideoDetailParams>,
    }),
  );
  delegate.start();
  /** Waits for the video that comes next, and lets it begin. Undefined when there is none. */
  const begin = async () => {
    // The state stays ACTIVE while a list moves past a video without a source, so this wait spans
    // skipped videos and ends at one that can play, or at an error.
    await until(() => model.fetchState !== ActivityState.ACTIVE);
    if (!model.source) return undefined;
    player.onReady(model.clipDetail?.stopSec ?? model.video?.seconds ?? 0);
    return model.video?.videoId;
  };
  const watchTo = (seconds: number) => {
    player.onTime(player.currentTime);
    player.onTime(seconds);
  };
  const close = () => {
    delegate.stop();
    observer.unsubscribeAll();
  };
  return { model, player, delegate, navigatorDelegate, begin, watchTo, close };
}

/**
 * Waits for writes that are still under way, then maps each video's id to its saved second. A
 * startTime at or beyond the duration means finished: for a video of 30 seconds, 12 gives 12,
 * while 30 and 35 both give "finished".
 */
async function getPlaces({ ask, rootStore }: App) {
  await whenIdle();
  const { vocabularyList } = await ask(ActionType.VIDEO__ALL_FETCH, {
    setId: rootStore.setStore.watched!.setId,
  });
  return Object.fromEntries(
    vocabularyList.map(({ vocabularyText }) => {
      const { videoId, startTime, duration } = readVideoFacts(vocabularyText);
      return [videoId, startTime >= duration ? "finished" : startTime];
    }),
  );
}

test("the place is saved whenever the video rests, and only a video watched to its end is finished", async () => {
  const app = await openVideoApp(server);
  const logEvent = jest.spyOn(RemoteLogger, "logEvent");
  const glance = openPlayer(app, { videoId: WHALES });
  await glance.begin();
  // Closing saves without asking whether anything was played, so a mere glance puts the video on
  // the list with place 0.
  glance.close();
  expect(await getPlaces(app)).toEqual({ [WHALES]: 0 });

  const first = openPlayer(app, { videoId: WHALES });
  await first.begin();
  first.watchTo(12.5);
  lifecycle.setState("background");
  lifecycle.setState("foreground");
  expect(await getPlaces(app)).toEqual({ [WHALES]: 12 });
  first.watchTo(23.5);
  first.player.pause();
  expect(await getPlaces(app)).toEqual({ [WHALES]: 23 });

  const second = openPlayer(app, { videoId: WHALES });
  await second.begin();
  expect(second.player.currentTime).toBe(23);
  second.player.onEnd();
  // A second run to the end must not be logged again: the ids already logged are kept while the
  // screen is open, so one call is expected below.
  second.player.play();
  second.player.onEnd();
  expect(await getPlaces(app)).toEqual({ [WHALES]: "finished" });
  expect(logEvent.mock.calls).toEqual([
    ["kest_video_finish_watch", { source: expect.stringMatching(/\w/), where: "material", videoId: WHALES }],
  ]);

  const third = openPlayer(app, { videoId: WHALES });
  await third.begin();
  expect(third.player.currentTime).toBe(0);
  // Watching a finished video again counts on from its duration: 30 seconds long and left at 5.5,
  // it would be stored as 35, still finished, with 5 as its place.
  third.watchTo(5.5);
  third.close();
  expect(await getPlaces(app)).toEqual({ [WHALES]: "finished" });

  // A word that was said earlier is looked up there, and leaves the place alone.
  const fourth = openPlayer(app, { videoId: WHALES, startTime: 1 });
  await fourth.begin();
  expect(fourth.player.currentTime).toBe(1);
  // 3 lies before the 5 that the third viewing left, and this screen was opened with a startTime,
  // so closing it saves nothing.
  fourth.watchTo(3);
  fourth.close();
  const fifth = openPlayer(app, { videoId: WHALES });
  await fifth.begin();
  expect(fifth.player.currentTime).toBe(5);
  fifth.close();
});

test("the card of a look-up closes when any of the controls plays the video", async () => {
  const { model, player, begin, close } = openPlayer(await openVideoApp(server), { videoId: RAIN });
  await begin();
  player.pauseAll();
  runInAction(() => {
    model.popup.args = { top: 0, left: 0, charHeight: 0, text: "rain" };
    model.lookedUp = { line: 0, index: 0 };
  });
  player.next();
  expect([model.lookedUp, player.isPlaying, player.lineIndex]).toEqual([undefined, true, 0]);
  close();
});

test("a scene goes on where it was left, though it begins later than it is long", async () => {
  const app = await openVideoApp(server);
  const first = openPlayer(app, { videoId: `${WHALES}-2` });
  await first.begin();
  // Places are saved from the scene's own beginning. If a scene of 20 seconds began at 40, leaving
  // it at 43.5 would save 3 and go on at 43; a saved 43 would be cut to 19, one less than the
  // duration.
  const leftAt = first.player.range.start + 3;
  first.watchTo(leftAt + 0.5);
  first.close();
  const second = openPlayer(app, { videoId: `${WHALES}-2` });
  await second.begin();
  expect(second.player.currentTime).toBe(leftAt);
});

test.each([
  { isPlayListLoop: false, played: [WHALES, RAIN, RAIN] },
  { isPlayListLoop: true, played: [WHALES, RAIN, WHALES] },
])("a play list goes past a video that is gone: %j", async ({ isPlayListLoop, played }) => {
  const app = await openVideoApp(server);
  const playListIds = [WHALES, GONE, RAIN];
  const { player, begin } = openPlayer(app, { videoId: WHALES, playListIds, isPlayListLoop });
  const seen = [await begin()];
  player.onEnd();
  seen.push(await begin());
  expect(await getPlaces(app)).toEqual({ [WHALES]: "finished" });
  // Without a loop nothing more is loaded, so begin answers RAIN again and the player stays ended.
  // With a loop the run comes back to WHALES.
  player.onEnd();
  seen.push(await begin());
  expect([seen, player.isEnded]).toEqual([played, !isPlayListLoop]);
});

test("a looping list stops when none of its videos plays, and tries them all again when asked", async () => {
  const app = await openVideoApp(server);
  const params = { videoId: WHALES, playListIds: [WHALES, RAIN, GONE], isPlayListLoop: true };
  const { model, player, delegate, begin } = openPlayer(app, params);
  await begin();
  player.onError();
  expect(await begin()).toBe(RAIN);
  player.onError();
  // The failure of RAIN leads to GONE, which has no source either. By then the whole list has been
  // tried, so the state becomes ERROR and the loop does not go round without end.
  expect([await begin(), model.fetchState]).toEqual([undefined, ActivityState.ERROR]);
  delegate.retry();
  expect(await begin()).toBe(WHALES);
});

test("a video starts with the lines at hand, and its failed tracks come with the connection", async () => {
  const app = await openVideoApp(server);
  // The function given to a promise runs as soon as the promise is made, so fail is the real
  // reject before the player opens. Until the test calls it, the request for tracks stays pending.
  let fail = (_: unknown) => {};
  jest.spyOn(VideoApi, "getTracks").mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  const { model, delegate, begin } = openPlayer(app, { videoId: RAIN });
  await begin();
  expect(model.lines[0]?.transcript).toContain("raining");
  fail(networkError());
  await until(() => model.subtitleState === ActivityState.ERROR);
  // Setting the connection to the value it already has would be no change to react to, so it is
  // dropped first and then restored.
  for (const isConnected of [false, true])
    runInAction(() => Object.assign(app.rootStore.networkStore, { isConnected }));
  await until(() => model.subtitleState === ActivityState.INACTIVE);
  expect(model.getTranslation(0)).toContain("mưa");

  // The track of the translation is chosen as the main one. English, the main language so far,
  // becomes the translation, so both texts of the first line change places.
  delegate.chooseSubtitles(model.chosen.translation!);
  await until(() => model.chosen.language === "vi");
  expect([model.translate.from, model.translate.to]).toEqual(["vi", "en"]);
  expect(model.lines[0]).toMatchObject({
    transcript: expect.stringContaining("mưa"),
    translation: expect.stringContaining("raining"),
  });
});

test("words that were saved while watching can be practised at the end, and once more when the video is closed", async () => {
  const app = await openVideoApp(server);
  const { delegate, navigatorDelegate, begin, close } = openPlayer(app, { videoId: RAIN });
  await begin();
  const { endOfferDelegate: offer } = delegate;
  const build = (vocabularyText: string, vocabularyStatus = VocabularyStatus.ACTIVE) =>
    new VocabularyBuilder().build({
      vocabularyId: vocabularyText,
      vocabularyText,
      vocabularyStatus,
      category: { categoryName: "Weather" },
    });
  const save = (text: string, isNew = true) =>
    app.bus.publish(
      createAction(ActionType.VOCABULARY__ADD_SUCCEEDED, {
        vocabulary: build(text),
        storedVocabularyId: text,
        isNew,
      }),
    );
  for (const text of ["rain", "bus", "umbrella"]) save(text);
  // A word that was there before does not count, nor does one deleted since: of rain, bus,
  // umbrella and known, rain and umbrella are left.
  save("known", false);
  const deleted = { vocabulary: build("bus", VocabularyStatus.DELETED) };
  app.bus.publish(createAction(ActionType.VOCABULARY__EDIT_SUCCEEDED, deleted));
  expect(offer.summary).toBe("2 new words");

  // Closing unsubscribes the observer, yet the offer has to go on working: its message is acted
  // on, and results are heard, after this point.
  close();
  const message = shownMessage.get();
  expect(message).toMatchObject({ kind: "snackBar", text: "2 new words" });
  if (message?.kind === "snackBar") message.onAction?.();
  expect(navigatorDelegate.push).toHaveBeenCalledWith(ScreenName.SPACED_REPETITION_SCREEN, {
    selectedCategoryNames: ["Weather"],
    reviewPriority: ReviewPriority.NEW_TERMS_FIRST,
    closeOpener: expect.any(Function),
  });
  expect(offer.summary).toBe("2 new words");
  // The review may close all screens at once.
  const terms = [{ vocabularyId: "rain", level: 1, lastLearnedAt: null }];
  app.bus.publish(createAction(ActionType.SPACED_REPETITION__SAVE_RESULT_SUCCEEDED, { terms }));
  expect(offer.summary).toBe("1 new word");
  // The function that was handed to the review clears what is left of the offer, here umbrella,
  // which was not practised.
  (navigatorDelegate.push.mock.calls[0]![1] as { closeOpener(): void }).closeOpener();
  expect(offer.summary).toBe("");
});

test("who has practised goes on with the video, or with others when it has ended, by way of what that has reached", async () => {
  const app = await openVideoApp(server);
  const goOn = jest.fn();
  const { delegate, navigatorDelegate, player, begin, close } = openPlayer(app, { videoId: RAIN, goOn });
  await begin();
  delegate.endOfferDelegate.practise();
  // The same function is called twice below. It judges by the state of the video when it is
  // called, not when practise pushed the screen.
  const { closeOpener } = navigatorDelegate.push.mock.calls[0]![1] as { closeOpener(): void };
  const closings = () => [navigatorDelegate.dismissScreen, goOn].map(({ mock }) => mock.calls.length);
  closeOpener();
  expect(closings()).toEqual([0, 0]);
  player.onEnd();
  closeOpener();
  expect(closings()).toEqual([1, 1]);

  // With these points goOn opens the goal screen first, so the counts stay at 1; the onBack passed
  // to that screen then does the closing.
  runInAction(() => {
    app.rootStore.learningInfoStore.learningState.totalPoint = 100_000;
  });
  delegate.endOfferDelegate.goOn();
  expect(closings()).toEqual([1, 1]);
  const [name, passed] = navigatorDelegate.push.mock.calls[1]!;
  expect(name).toBe(ScreenName.GOAL_CHECK_SCREEN);
  (passed as { onBack(): void }).onBack();
  expect(closings()).toEqual([2, 2]);
  close();
});
