import { ScreenName } from "@/core/enums/ScreenName";
import { CourseDelegate } from "@/state/links/CourseDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { ListedVideoDelegate } from "../ListedVideoDelegate";
import { ObservableVideoMyListScreen } from "./ObservableVideoMyListScreen";
import "./VideoMyListParams";
import { VideoMyListScreen } from "./VideoMyListScreen";
import { VideoMyListScreenDelegate } from "./VideoMyListScreenDelegate";

const lightBoxStyles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;

export const VideoMyListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_MY_LIST_SCREEN,
  styles: createVideoListStyles(ScreenName.VIDEO_MY_LIST_SCREEN),
  title: "VideoMyList",
  model: ({ componentId }) => new ObservableVideoMyListScreen(componentId),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) =>
    new VideoMyListScreenDelegate(
      eventBus,
      observableScreen,
      passedProps,
      props.rootStore.setStore,
      navigatorDelegate,
      new CourseDelegate(eventBus),
      new ListedVideoDelegate(
        eventBus,
        new ActionMenuDelegate(props.observableLightBox, navigatorDelegate, lightBoxStyles),
        screenFactory.createDialogDelegate(lightBoxStyles),
      ),
    ),
  // What is kept changes on the screens that this one opens.
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: VideoMyListScreen,
});
