/*
 * Sets up the learning settings page and hands its store, model and delegate to
 * LearningSettingScreen for drawing.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { settingsStrings } from "../settingsStrings";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { LearningSettingScreen } from "./LearningSettingScreen";
import { LearningSettingScreenDelegate } from "./LearningSettingScreenDelegate";

export const LearningSettingScreenContainer = defineScreen({
  name: ScreenName.LEARNING_SETTING_SCREEN,
  styles: createSettingsStyles(ScreenName.LEARNING_SETTING_SCREEN),
  // The root store arrives through the props here, so whoever opens this screen has to pass it.
  // The game settings delegate is built around that store's userStore.
  delegate: ({ eventBus, props }) =>
    new LearningSettingScreenDelegate(new GameSettingsDelegate(eventBus, props.rootStore.userStore)),
  title: () => settingsStrings.learningDetails,
  // Passes on the same root store the delegate was built with.
  view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => (
    <LearningSettingScreen
      rootStore={props.rootStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
