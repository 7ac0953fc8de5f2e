/*
 * Registers the home search screen with its model, delegate and view. The delegate starts on mount
 * and stops on unmount, so a search that waits for the typing pause does not outlive the screen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import "./HomeSearchParams";
import { HomeSearchScreen } from "./HomeSearchScreen";
import { ObservableHomeSearchScreen } from "./ObservableHomeSearchScreen";
import { SearchScreenDelegate } from "./SearchScreenDelegate";

export const HomeSearchScreenContainer = defineScreen({
  name: ScreenName.HOME_SEARCH_SCREEN,
  model: () => new ObservableHomeSearchScreen(),
  // The video delegate works on the `videoList` of this very model, which is the one the view can
  // observe.
  delegate: ({ passedProps, eventBus, observer, navigatorDelegate, observableScreen, rootStore }) =>
    new SearchScreenDelegate(
      observableScreen,
      passedProps,
      observer,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.videoList),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: HomeSearchScreen,
});
