import { ScreenName } from "@/core/enums/ScreenName";
import { FavoriteTopicSettingDelegate } from "@/state/settings/FavoriteTopicSettingDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSavedOnLeavingStyles } from "@/ui-framework/forms/createSavedOnLeavingStyles";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { settingsStrings } from "../settingsStrings";
import { SettingScreenFactory } from "../shared/SettingScreenFactory";
import { FavoriteTopicScreen } from "./FavoriteTopicScreen";
import { FavoriteTopicScreenDelegate } from "./FavoriteTopicScreenDelegate";
import { ObservableFavoriteTopicScreen } from "./ObservableFavoriteTopicScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** A screen that needs the topics sets `isSelectTopic`, and gets them through `goBack`. */
    [ScreenName.FAVORITE_TOPIC_SCREEN]: { isSelectTopic?: boolean; goBack?(topics: string[]): void };
  }
}

export const FavoriteTopicScreenContainer = defineScreen({
  name: ScreenName.FAVORITE_TOPIC_SCREEN,
  factory: SettingScreenFactory,
  styles: createSavedOnLeavingStyles(ScreenName.FAVORITE_TOPIC_SCREEN, "TOP_BAR"),
  model: ({ componentId, props, passedProps }) =>
    new ObservableFavoriteTopicScreen(
      componentId,
      new FavoriteTopicSettingDelegate(props.rootStore.userStore).getCurrentSettings(),
      passedProps.isSelectTopic === true,
    ),
  delegate: ({ eventBus, props, passedProps, observableScreen, screenFactory, navigatorDelegate }) =>
    new FavoriteTopicScreenDelegate(
      eventBus,
      observableScreen,
      props.rootStore.categoryStore,
      screenFactory.createSettingSaveDelegate(),
      navigatorDelegate,
      observableScreen.favoriteTopic,
      passedProps.goBack,
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar(settingsStrings.favoriteTopics, createBackButton(screenDelegate.save)),
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    return true;
  },
  view: FavoriteTopicScreen,
});
