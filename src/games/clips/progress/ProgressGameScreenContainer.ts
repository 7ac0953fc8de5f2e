import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import { WatchedVideoDelegate } from "@/video/detail/WatchedVideoDelegate";
import { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { createVideoListStyles } from "@/video/views/createVideoListStyles";
import { ObservableProgressGameScreen } from "./ObservableProgressGameScreen";
import "./ProgressGameParams";
import { ProgressGameScreen } from "./ProgressGameScreen";
import { ProgressGameScreenDelegate } from "./ProgressGameScreenDelegate";

export const ProgressGameScreenContainer = defineScreen({
  name: ScreenName.PROGRESS_GAME_SCREEN,
  styles: createVideoListStyles(ScreenName.PROGRESS_GAME_SCREEN, "PROGRESS_GAME_SCREEN_TOP_BAR"),
  model: ({ componentId, passedProps }) => new ObservableProgressGameScreen(componentId, passedProps),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) =>
    new ProgressGameScreenDelegate(
      observableScreen,
      async () => {
        const { setStore, userStore } = props.rootStore;
        const watched = await new WatchedVideoDelegate(eventBus, setStore, userStore).open(
          passedProps.videoId,
        );
        return (passedProps.videoDetail.startSec ?? 0) + watched;
      },
      navigatorDelegate,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      new VideoGameProgressDelegate(eventBus),
      new ClipBookDelegate(eventBus, props.rootStore.setStore, props.rootStore.userStore),
    ),
  title: () => "",
  onMount: ({ props, observer, observableScreen, screenDelegate }) =>
    observer.reaction(
      () => props.rootStore.networkStore.isConnected,
      (isConnected) => isConnected && observableScreen.hasFailed && screenDelegate.getProgress(),
    ),
  onAppear: ({ screenDelegate }) => screenDelegate.load(),
  view: ProgressGameScreen,
});
