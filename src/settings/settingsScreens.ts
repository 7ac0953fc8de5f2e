import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const settingsScreens: ScreenContainerTable = {
  [ScreenName.MORE_SCREEN]: async () => (await import("./profile/MoreScreenContainer")).MoreScreenContainer,
  [ScreenName.SETTINGS_SCREEN]: async () =>
    (await import("./hub/SettingsScreenContainer")).SettingsScreenContainer,
  [ScreenName.HELP_SETTING_SCREEN]: async () =>
    (await import("./help/HelpSettingScreenContainer")).HelpSettingScreenContainer,
  [ScreenName.INFO_SETTING_SCREEN]: async () =>
    (await import("./info/InfoSettingScreenContainer")).InfoSettingScreenContainer,
  [ScreenName.LEARNING_SETTING_SCREEN]: async () =>
    (await import("./learning/LearningSettingScreenContainer")).LearningSettingScreenContainer,
  [ScreenName.OFFLINE_LEARNING_SETTING_SCREEN]: async () =>
    (await import("./offline/OfflineLearningSettingScreenContainer")).OfflineLearningSettingScreenContainer,
  [ScreenName.SYNCHRONIZER_SCREEN]: async () =>
    (await import("./synchronizer/SynchronizerScreenContainer")).SynchronizerScreenContainer,
  [ScreenName.THEME_SCREEN]: async () => (await import("./theme/ThemeScreenContainer")).ThemeScreenContainer,
  [ScreenName.DISPLAY_LANGUAGE_SCREEN]: async () =>
    (await import("./display-language/DisplayLanguageScreenContainer")).DisplayLanguageScreenContainer,
  [ScreenName.LEVEL_SCREEN]: async () =>
    (await import("./level/LevelSettingScreenContainer")).LevelSettingScreenContainer,
  [ScreenName.TIMEZONE_SCREEN]: async () =>
    (await import("./timezone/TimezoneScreenContainer")).TimezoneScreenContainer,
  [ScreenName.BROWSER_SCREEN]: async () =>
    (await import("./browser/BrowserScreenContainer")).BrowserScreenContainer,
  [ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN]: async () =>
    (await import("./support/LightBoxChatWithContainer")).LightBoxChatWithContainer,
  [ScreenName.WHATS_NEW_SCREEN]: async () =>
    (await import("./whats-new/WhatsNewScreenContainer")).WhatsNewScreenContainer,
  [ScreenName.WHATS_NEW_HISTORY_SCREEN]: async () =>
    (await import("./whats-new/WhatsNewHistoryScreenContainer")).WhatsNewHistoryScreenContainer,
};
