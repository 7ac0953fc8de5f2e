/*
 * Defines the page registered under PROGRESS_GAME_SCREEN by joining a model, a delegate and a
 * view. The hooks drive the delegate: appearing calls load, and a regained connection can repeat a
 * failed progress fetch.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import { WatchedVideoDelegate } from "@/video/detail/WatchedVideoDelegate";
import { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { ObservableProgressGameScreen } from "./ObservableProgressGameScreen";
import "./ProgressGameParams";
import { ProgressGameScreen } from "./ProgressGameScreen";
import { ProgressGameScreenDelegate } from "./ProgressGameScreenDelegate";

export const ProgressGameScreenContainer = defineScreen({
  name: ScreenName.PROGRESS_GAME_SCREEN,
  kind: "page",
  topBarID: "PROGRESS_GAME_SCREEN_TOP_BAR",
  // The model copies the clip's fields out of the props into an object of its own, so the clip can
  // be replaced later while the props stay as they were passed.
  model: ({ passedProps }) => new ObservableProgressGameScreen(passedProps),
  delegate: ({ passedProps, eventBus, navigatorDelegate, observableScreen, dialogDelegate, rootStore }) =>
    new ProgressGameScreenDelegate(
      observableScreen,
      async () => {
        const { setStore, userStore } = rootStore;
        const watched = await new WatchedVideoDelegate(eventBus, setStore, userStore).open(
          passedProps.videoId,
        );
        return (passedProps.videoDetail.startSec ?? 0) + watched;
      },
      navigatorDelegate,
      dialogDelegate,
      new VideoGameProgressDelegate(eventBus),
      new ClipBookDelegate(eventBus, rootStore.setStore, rootStore.userStore),
    ),
  title: () => "",
  // Both conditions must hold: losing the connection does nothing, and neither does regaining it
  // when the last fetch succeeded.
  onMount: ({ observer, observableScreen, screenDelegate, rootStore }) =>
    observer.reaction(
      () => rootStore.networkStore.isConnected,
      (isConnected) => isConnected && observableScreen.hasFailed && screenDelegate.fetchProgress(),
    ),
  onAppear: ({ screenDelegate }) => screenDelegate.load(),
  view: ProgressGameScreen,
});
