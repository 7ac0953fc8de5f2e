import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import "./HomeSearchParams";
import { HomeSearchScreen } from "./HomeSearchScreen";
import { ObservableHomeSearchScreen } from "./ObservableHomeSearchScreen";
import { SearchScreenDelegate } from "./SearchScreenDelegate";

export const HomeSearchScreenContainer = defineScreen({
  name: ScreenName.HOME_SEARCH_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.HOME_SEARCH_SCREEN, {
    testID: "HOME_SEARCH_SCREEN_TOP_BAR",
    visible: false,
  }),
  model: ({ componentId }) => new ObservableHomeSearchScreen(componentId),
  delegate: ({ props, passedProps, eventBus, observer, navigatorDelegate, observableScreen }) =>
    new SearchScreenDelegate(
      observableScreen,
      passedProps,
      observer,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, props.rootStore.setStore, observableScreen.videoList),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: HomeSearchScreen,
});
