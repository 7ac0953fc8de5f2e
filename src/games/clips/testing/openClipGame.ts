/*
 * Sets up one clip game for a test, with a real model and delegate around a fake screen, navigator
 * and dialogs. The lines are loaded by a stub, while the event bus and root store come from the
 * app that is passed in. What the game does to its surroundings is recorded in `dialogs` and
 * `left`, which the test reads afterwards. The promise resolves once the video is no longer being
 * fetched, so the play can be used straight away.
 */
import { runInAction, when } from "mobx";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { createFake } from "@/core/testing/createFake";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { Question } from "@/ui-framework/delegates/Question";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import { LinePlayer } from "@/video/player/LinePlayer";
import { ObservableVideoDetailSettings } from "@/video/settings/ObservableVideoDetailSettings";
import type { openVideoApp } from "@/video/testing/openVideoApp";
import { type ClipGame, clipGameTable } from "../clipGameTable";
import { CongratScreenDelegate } from "../congrat/CongratScreenDelegate";
import type { ClipGameDelegate } from "../frame/ClipGameDelegate";
import type { ClipGameParams } from "../frame/ClipGameParams";
import { ClipReviewDelegate } from "../frame/ClipReviewDelegate";
import type { ClipGameTools } from "../frame/createClipTools";
import type { ObservableClipGameScreen } from "../frame/ObservableClipGameScreen";

/**
 * Derived from the function's return type through a type import, so nothing of `openVideoApp` is
 * loaded at run time here.
 */
type App = Awaited<ReturnType<typeof openVideoApp>>;

const VIDEO = "v";
const transcripts = ["I have it", "(rain)", "We are late", "Good night Sam"];

/** A play with a clip of four lines, of a second each, whose progress goes to the app's own server. */
export async function openClipGame<
  Model extends ObservableClipGameScreen,
  Delegate extends ClipGameDelegate<Model>,
>(
  { bus, rootStore }: App,
  type: ProgressGameType,
  Model: new (game: ClipGame, video: ObservableVideoDetailScreen) => Model,
  Delegate: new (screen: OpenScreen<ClipGameParams, Model>, tools: ClipGameTools) => Delegate,
  params: Partial<ClipGameParams> = {},
) {
  // `seq` counts from 1 while the times count from 0: the second line has `seq` 2 and runs from
  // 1000 to 2000 ms.
  const dialogLines = transcripts.map((transcript, index) => ({
    seq: index + 1,
    transcript,
    cueStart: index * 1000,
    cueEnd: (index + 1) * 1000,
  }));
  const settings = new ObservableVideoDetailSettings(config.user.videoDetailSettings);
  const video = new ObservableVideoDetailScreen(new LinePlayer(), settings);
  // The `!` silences the compiler alone: a type without a row in the table reaches the model as
  // undefined.
  const model = new Model(clipGameTable.find((game) => game.type === type)!, video);
  const dialogs: Question[] = [];
  // Takes both the arguments of `startGame` and the word "closed" for a dismissed screen, in the
  // order they happen.
  const left: unknown[] = [];
  const startGame = (next: unknown) => left.push(next);
  const videoDetail = { _id: VIDEO, dialogLines, video: { file: "https://localhost/v.mp4" } };
  // `params` is spread last and so replaces the defaults. A `startGame` given there reaches the
  // passed props, but the congrat delegate below still gets the recording one.
  const screen = createFakeScreen<ClipGameParams, Model>({
    eventBus: bus,
    rootStore,
    passedProps: { videoId: VIDEO, videoDetail, startGame, ...params },
    observableScreen: model,
    navigatorDelegate: createFakeNavigator({ dismissScreen: () => left.push("closed") }),
    dialogDelegate: createFakeDialogs({ confirm: (question) => dialogs.push(question) }),
    props: {} as never,
  });
  const nothing = () => {};
  const timer = createFake(LearningTimerDelegate, { updateLearningPointInVideo: async () => {} });
  const review = createFake(ClipReviewDelegate);
  const delegate = new Delegate(screen, {
    congratDelegate: new CongratScreenDelegate(screen, model.observableCongratScreen, startGame),
    learningTimerDelegate: timer,
    reviewDelegate: review,
    subtitleDelegate: {
      setUp: nothing,
      // Stands in for the subtitle request: the lines are put on the video in one action, with
      // empty translations.
      load: async () =>
        runInAction(() => {
          video.lines = dialogLines.map((line) => ({ ...line, translation: "", heardTranslation: "" }));
        }),
    },
    popupDelegate: { setUp: nothing, prepareAndSearch: nothing, stopSound: nothing },
    speaker: { stop: nothing },
  } as unknown as ClipGameTools);
  delegate.start();
  // There is no timeout, so the promise stays pending if the fetch state does not become inactive.
  await when(() => video.fetchState === ActivityState.INACTIVE);
  /** Leaves in the middle of the play, as the dialog offers. */
  const quit = () => {
    // Confirms the newest question on record. If none has been asked at all, nothing is confirmed
    // and the play goes on.
    delegate.backToMain();
    dialogs.at(-1)?.onConfirm();
  };
  return { screen: model, delegate, dialogs, left, quit, timer, review };
}
