import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { createOfflineVideoDelegate } from "../offline/createOfflineVideoDelegate";
import { createVideoListStyles } from "../views/createVideoListStyles";
import { ObservableVideoInfoScreen } from "./ObservableVideoInfoScreen";
import "./VideoInfoParams";
import { VideoInfoScreen } from "./VideoInfoScreen";
import { VideoInfoScreenDelegate } from "./VideoInfoScreenDelegate";

export const VideoInfoScreenContainer = defineScreen({
  name: ScreenName.VIDEO_INFO_SCREEN,
  styles: createVideoListStyles(ScreenName.VIDEO_INFO_SCREEN),
  topBar: ({ navigatorDelegate }) =>
    new ObservableTitleTopBar(
      "",
      createBackButton(() => navigatorDelegate.dismissScreen()),
    ),
  model: ({ componentId, passedProps: { video, moreLikeThis } }) =>
    new ObservableVideoInfoScreen(componentId, video, [...(moreLikeThis?.values() ?? [])]),
  delegate: (screen) => {
    const { props, passedProps, eventBus, navigatorDelegate, observableScreen } = screen;
    const { networkStore, downloadStore } = props.rootStore;
    const videoDelegate = new VideoDetailDelegate(eventBus, networkStore, downloadStore);
    return new VideoInfoScreenDelegate(
      observableScreen,
      passedProps,
      eventBus,
      navigatorDelegate,
      videoDelegate,
      createOfflineVideoDelegate(screen),
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  view: VideoInfoScreen,
});
