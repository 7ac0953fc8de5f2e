/*
 * Lists the settings for learning, each row leading to the screen where that setting is changed.
 * Where there is a short value to show, such as the level, goal or voice, it stands on the right.
 * Those values are read from the stores and turned into text while drawing; nothing is changed or
 * kept here.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { settingsStrings } from "../settingsStrings";
import { getGoalSettingDisplay, getLevelDisplay, getTimezoneDisplay } from "../shared/describeSettings";
import { SettingsGroup } from "../shared/SettingsGroup";

export const LearningSettingScreenContainer = defineScreen({
  name: ScreenName.LEARNING_SETTING_SCREEN,
  topBarID: "MORE_TOP_BAR",
  // Read on each call, like the row texts, so it isn't fixed at loading time.
  title: () => settingsStrings.learningDetails,
  // The delegates for native language and voice are created during each draw just to get a display
  // name, so their constructors should stay cheap and free of side effects.
  view({ observableScreen, navigatorDelegate, rootStore }) {
    // Raw values: the describe functions turn them into text. An empty result for the time zone
    // falls back to the word for automatic, so that row isn't left blank on the right.
    const { level, goalId, timezone } = rootStore.userStore.settings;
    return (
      <SettingsPage testID="LEARNING_SETTING_SCREEN" observableScreen={observableScreen}>
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          rows={[
            {
              testID: "LEVEL_BTN",
              icon: "bar-chart-2",
              text: strings.English_level,
              rightText: getLevelDisplay(level),
              screen: ScreenName.LEVEL_SCREEN,
            },
            {
              icon: "target",
              text: strings.DailyGoals,
              rightText: getGoalSettingDisplay(goalId),
              screen: ScreenName.GOAL_SETTING_SCREEN,
            },
            {
              testID: "TIME_ZONE_BTN",
              icon: "clock",
              text: strings.Time_zone,
              rightText: getTimezoneDisplay(timezone) || strings.Automatic,
              screen: ScreenName.TIMEZONE_SCREEN,
            },
            {
              testID: "NATIVE_LANGUAGE_BTN",
              icon: "message-square",
              text: settingsStrings.nativeLanguage,
              rightText: new NativeLanguageSettingDelegate(rootStore).getLanguageName(),
              screen: ScreenName.NATIVE_LANGUAGE_SCREEN,
            },
            {
              testID: "TOPIC_BTN",
              icon: "heart",
              text: settingsStrings.favoriteTopics,
              screen: ScreenName.FAVORITE_TOPIC_SCREEN,
            },
            {
              testID: "VOICE_BTN",
              icon: "volume-2",
              text: strings.voice,
              rightText: new VoiceDelegate(rootStore.setStore).getVoiceDisplay(),
              screen: ScreenName.VOICE_GROUP_SCREEN,
            },
            {
              testID: "GAME_SETTING_BTN",
              icon: "sliders",
              text: strings.GameSettings,
              description: settingsStrings.gameSettingsText,
              screen: ScreenName.GAME_SETTINGS_SCREEN,
            },
          ]}
        />
      </SettingsPage>
    );
  },
});
