/*
 * Ties the name of the kept page to its title, model, delegate and view. Loading belongs to
 * appearing and not to building the delegate, so coming back from another screen loads again. The
 * params are imported for their effect on the types: they tell ScreenParams what an opener may
 * pass.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { CourseDelegate } from "../../browsing/collection/CourseDelegate";
import { ListedVideoDelegate } from "../ListedVideoDelegate";
import { ObservableVideoMyListScreen } from "./ObservableVideoMyListScreen";
import "./VideoMyListParams";
import { VideoMyListScreen } from "./VideoMyListScreen";
import { VideoMyListScreenDelegate } from "./VideoMyListScreenDelegate";
export const VideoMyListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_MY_LIST_SCREEN,
  kind: "page",
  // Read when the title is asked for, not when this module loads.
  title: () => strings.VideoMyList,
  // A function, so that each call makes a model with its own lists.
  model: () => new ObservableVideoMyListScreen(),
  delegate: ({
    props,
    passedProps,
    eventBus,
    navigatorDelegate,
    observableScreen,
    dialogDelegate,
    rootStore,
  }) =>
    new VideoMyListScreenDelegate(
      eventBus,
      observableScreen,
      passedProps,
      rootStore.setStore,
      navigatorDelegate,
      new CourseDelegate(eventBus),
      new ListedVideoDelegate(
        eventBus,
        new ActionMenuDelegate(props.observableLightBox, navigatorDelegate),
        dialogDelegate,
      ),
    ),
  // What is kept changes on the screens that this one opens.
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: VideoMyListScreen,
});
