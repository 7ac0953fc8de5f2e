import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { createVideoListStyles } from "@/video/views/createVideoListStyles";
import { ClipBookDelegate } from "../cut/ClipBookDelegate";
import { ObservableProgressGameScreen } from "./ObservableProgressGameScreen";
import "./ProgressGameParams";
import { ProgressGameScreen } from "./ProgressGameScreen";
import { ProgressGameScreenDelegate } from "./ProgressGameScreenDelegate";

export const ProgressGameScreenContainer = defineScreen({
  name: ScreenName.PROGRESS_GAME_SCREEN,
  styles: createVideoListStyles(ScreenName.PROGRESS_GAME_SCREEN),
  model: ({ componentId, passedProps }) =>
    new ObservableProgressGameScreen(componentId, passedProps.isCutted),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) =>
    new ProgressGameScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      new VideoGameProgressDelegate(eventBus),
      props.rootStore.setStore,
      new ClipBookDelegate(eventBus, props.rootStore.setStore, props.rootStore.userStore),
    ),
  topBar: ({ navigatorDelegate }) =>
    new ObservableTitleTopBar(
      "",
      createBackButton(() => navigatorDelegate.dismissScreen()),
    ),
  onAppear: ({ screenDelegate }) => screenDelegate.load(),
  view: ProgressGameScreen,
});
