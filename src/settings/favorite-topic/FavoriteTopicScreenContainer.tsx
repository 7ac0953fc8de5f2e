/*
 * Puts together the page for choosing favourite topics from a separate model, delegate and view.
 * The model starts with the stored topics, and the delegate is made around it with what it needs
 * for saving and leaving. The top bar button and the back handler both end in save.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { settingsStrings } from "../settingsStrings";
import { FavoriteTopicScreen } from "./FavoriteTopicScreen";
import { FavoriteTopicScreenDelegate } from "./FavoriteTopicScreenDelegate";
import { ObservableFavoriteTopicScreen } from "./ObservableFavoriteTopicScreen";

/**
 * TypeScript merges such declarations into one interface, and a key declared more than once must
 * have the same type each time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** A screen that needs the topics sets `isSelectTopic`, and gets them through `goBack`. */
    [ScreenName.FAVORITE_TOPIC_SCREEN]: { isSelectTopic?: boolean; goBack?(topics: string[]): void };
  }
}

export const FavoriteTopicScreenContainer = defineScreen({
  name: ScreenName.FAVORITE_TOPIC_SCREEN,
  kind: "page",
  topBarID: "TOP_BAR",
  // Only an explicit true counts as being asked by another screen.
  model: ({ passedProps, rootStore }) =>
    new ObservableFavoriteTopicScreen(
      rootStore.userStore.settings.favoriteTopic,
      passedProps.isSelectTopic === true,
    ),
  delegate: ({ eventBus, passedProps, observableScreen, dialogDelegate, navigatorDelegate, rootStore }) =>
    new FavoriteTopicScreenDelegate(
      eventBus,
      observableScreen,
      rootStore.categoryStore,
      new SettingSaveDelegate(eventBus, new RequestDialogs(dialogDelegate), navigatorDelegate),
      navigatorDelegate,
      observableScreen.favoriteTopic,
      passedProps.goBack,
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: settingsStrings.favoriteTopics,
      left: createBackButton(screenDelegate.save),
    }),
  // Runs once the delegate exists, as the start ticks are set through it.
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  // save decides itself how to leave, so the press is reported as handled.
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    return true;
  },
  view: FavoriteTopicScreen,
});
