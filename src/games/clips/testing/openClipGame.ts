import { runInAction, when } from "mobx";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { Observer } from "@/core/observer/Observer";
import { createFake } from "@/core/testing/createFake";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { Question } from "@/ui-framework/delegates/Question";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import { LinePlayer } from "@/video/player/LinePlayer";
import { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { ObservableVideoDetailSettings } from "@/video/settings/ObservableVideoDetailSettings";
import type { openVideoApp } from "@/video/testing/openVideoApp";
import { type ClipGame, clipGameTable } from "../clipGameTable";
import { CongratScreenDelegate } from "../congrat/CongratScreenDelegate";
import type { ClipGameDelegate } from "../frame/ClipGameDelegate";
import type { ClipGameParams } from "../frame/ClipGameParams";
import type { ClipGameTools } from "../frame/ClipGameTools";
import { ClipReviewDelegate } from "../frame/ClipReviewDelegate";
import type { ObservableClipGameScreen } from "../frame/ObservableClipGameScreen";

type App = Awaited<ReturnType<typeof openVideoApp>>;

const VIDEO = "v";
const transcripts = ["I have it", "(rain)", "We are late", "Good night Sam"];

/** A play with a clip of four lines, of a second each, whose progress goes to the app's own server. */
export async function openClipGame<
  Screen extends ObservableClipGameScreen,
  Delegate extends ClipGameDelegate<Screen>,
>(
  { bus, rootStore }: App,
  type: ProgressGameType,
  Model: new (game: ClipGame, video: ObservableVideoDetailScreen) => Screen,
  Delegate: new (screen: Screen, params: ClipGameParams, tools: ClipGameTools) => Delegate,
  params: Partial<ClipGameParams> = {},
) {
  const dialogLines = transcripts.map((transcript, index) => ({
    seq: index + 1,
    transcript,
    cueStart: index * 1000,
    cueEnd: (index + 1) * 1000,
  }));
  const settings = new ObservableVideoDetailSettings(config.user.videoDetailSettings);
  const video = new ObservableVideoDetailScreen(new LinePlayer(), settings);
  const screen = new Model(clipGameTable.find((game) => game.type === type)!, video);
  const dialogs: Question[] = [];
  const left: unknown[] = [];
  const navigatorDelegate = createFakeNavigator({ dismissScreen: () => left.push("closed") });
  const startGame = (next: unknown) => left.push(next);
  const nothing = () => {};
  const timer = createFake(LearningTimerDelegate, { updateLearningPointInVideo: async () => {} });
  const review = createFake(ClipReviewDelegate);
  const tools = {
    eventBus: bus,
    userStore: rootStore.userStore,
    observer: new Observer(),
    setStore: rootStore.setStore,
    downloadStore: rootStore.downloadStore,
    learningInfoStore: rootStore.learningInfoStore,
    navigatorDelegate,
    dialogDelegate: createFakeDialogs({ confirm: (question) => dialogs.push(question) }),
    congratDelegate: new CongratScreenDelegate(
      screen.observableCongratScreen,
      navigatorDelegate,
      rootStore.learningInfoStore,
      startGame,
    ),
    progressDelegate: new VideoGameProgressDelegate(bus),
    learningTimerDelegate: timer,
    reviewDelegate: review,
    subtitleDelegate: {
      setUp: nothing,
      load: async () =>
        runInAction(() => {
          video.lines = dialogLines.map((line) => ({ ...line, translation: "", heardTranslation: "" }));
        }),
    },
    popupDelegate: { setUp: nothing, prepareAndSearch: nothing, stopSound: nothing },
    speaker: { stop: nothing },
  } as unknown as ClipGameTools;
  const videoDetail = { _id: VIDEO, dialogLines, video: { file: "https://localhost/v.mp4" } };
  const delegate = new Delegate(screen, { videoId: VIDEO, videoDetail, startGame, ...params }, tools);
  delegate.start();
  await when(() => video.fetchState === ActivityState.INACTIVE);
  /** Leaves in the middle of the play, as the dialog offers. */
  const quit = () => {
    delegate.backToMain();
    dialogs.at(-1)?.onConfirm();
  };
  return { screen, delegate, dialogs, left, quit, timer, review };
}
