import { ScreenName } from "@/core/enums/ScreenName";
import { CourseDelegate } from "@/state/links/CourseDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { ObservableVideoMyListScreen } from "./ObservableVideoMyListScreen";
import "./VideoMyListParams";
import { VideoMyListScreen } from "./VideoMyListScreen";
import { VideoMyListScreenDelegate } from "./VideoMyListScreenDelegate";

export const VideoMyListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_MY_LIST_SCREEN,
  styles: createVideoListStyles(ScreenName.VIDEO_MY_LIST_SCREEN),
  title: "VideoMyList",
  model: ({ componentId }) => new ObservableVideoMyListScreen(componentId),
  delegate: ({ props, passedProps, eventBus, navigatorDelegate, observableScreen }) =>
    new VideoMyListScreenDelegate(
      eventBus,
      observableScreen,
      passedProps,
      props.rootStore.setStore,
      navigatorDelegate,
      new CourseDelegate(eventBus),
    ),
  // What is kept changes on the screens that this one opens.
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: VideoMyListScreen,
});
