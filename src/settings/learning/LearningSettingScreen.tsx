import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import { strings } from "@/core/strings/strings";
import { GoalSettingDelegate } from "@/state/settings/GoalSettingDelegate";
import { LevelSettingSettingDelegate } from "@/state/settings/LevelSettingSettingDelegate";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { TimezoneSettingDelegate } from "@/state/settings/TimezoneSettingDelegate";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup } from "../shared/SettingsGroup";
import type { LearningSettingScreenDelegate } from "./LearningSettingScreenDelegate";

interface Props {
  rootStore: ObservableRootStore;
  observableScreen: ObservableScreen;
  screenDelegate: LearningSettingScreenDelegate;
  navigatorDelegate: NavigatorDelegate;
}

export const LearningSettingScreen = observer(function LearningSettingScreen(props: Props) {
  const { observableScreen, screenDelegate, navigatorDelegate } = props;
  const { userStore, setStore } = props.rootStore;
  const { playWithSpeak, soundEffects } = screenDelegate.gameSettingsDelegate.getCurrentSettings();
  return (
    <SettingsPage testID="LEARNING_SETTING_SCREEN" observableScreen={observableScreen}>
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        rows={[
          {
            testID: "LEVEL_BTN",
            icon: "bar-chart-2",
            text: strings.English_level,
            rightText: new LevelSettingSettingDelegate(userStore).getLevelDisplay(),
            screen: ScreenName.LEVEL_SCREEN,
          },
          {
            icon: "target",
            text: strings.DailyGoals,
            rightText: new GoalSettingDelegate(userStore).getGoalSettingDisplay(),
            screen: ScreenName.GOAL_SETTING_SCREEN,
          },
          {
            testID: "TIME_ZONE_BTN",
            icon: "clock",
            text: strings.Time_zone,
            rightText: new TimezoneSettingDelegate(userStore).getTimezoneDisplay() || strings.Automatic,
            screen: ScreenName.TIMEZONE_SCREEN,
          },
          {
            testID: "NATIVE_LANGUAGE_BTN",
            icon: "message-square",
            text: settingsStrings.nativeLanguage,
            rightText: new NativeLanguageSettingDelegate(props.rootStore).getLanguageName(),
            screen: ScreenName.NATIVE_LANGUAGE_SCREEN,
          },
          {
            testID: "TOPIC_BTN",
            icon: "heart",
            text: settingsStrings.favoriteTopics,
            screen: ScreenName.FAVORITE_TOPIC_SCREEN,
          },
        ]}
      />
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        header={settingsStrings.voice}
        rows={[
          {
            testID: "VOICE_BTN",
            icon: "volume-2",
            text: strings.voice,
            rightText: new VoiceDelegate(setStore).getVoiceDisplay(),
            screen: ScreenName.SELECT_VOICE_SCREEN,
          },
          {
            icon: "users",
            text: strings.voiceGroups,
            screen: ScreenName.VOICE_GROUP_SCREEN,
          },
        ]}
      />
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        header={settingsStrings.gameSettings}
        rows={[
          {
            testID: "GAME_SETTING_BTN",
            icon: "sliders",
            text: strings.GameSettings,
            screen: ScreenName.GAME_SETTINGS_SCREEN,
          },
        ]}
      >
        <SwitchRow
          testID="GAME_SOUND_EFFECT"
          icon="music"
          leftText={strings.soundEffects}
          value={soundEffects}
          onChange={(value) => screenDelegate.changeGameSetting("soundEffects", value)}
        />
        <SwitchRow
          testID="SPEAK_GAME_BTN"
          icon="mic"
          leftText={strings.speakInGames}
          value={playWithSpeak}
          onChange={(value) => screenDelegate.changeGameSetting("playWithSpeak", value)}
        />
      </SettingsGroup>
    </SettingsPage>
  );
});
