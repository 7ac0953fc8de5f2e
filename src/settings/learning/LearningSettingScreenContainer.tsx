import { ScreenName } from "@/core/enums/ScreenName";
import { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { settingsStrings } from "../settingsStrings";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { LearningSettingScreen } from "./LearningSettingScreen";
import { LearningSettingScreenDelegate } from "./LearningSettingScreenDelegate";

export const LearningSettingScreenContainer = defineScreen({
  name: ScreenName.LEARNING_SETTING_SCREEN,
  styles: createSettingsStyles(ScreenName.LEARNING_SETTING_SCREEN),
  delegate: ({ eventBus, props }) =>
    new LearningSettingScreenDelegate(new GameSettingsDelegate(eventBus, props.rootStore.userStore)),
  topBar: ({ navigatorDelegate }) =>
    new ObservableTitleTopBar(
      settingsStrings.learningDetails,
      createBackButton(() => navigatorDelegate.dismissScreen()),
    ),
  view: ({ props, themeStore, observableScreen, screenDelegate, navigatorDelegate }) => (
    <LearningSettingScreen
      theme={themeStore.theme}
      rootStore={props.rootStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
