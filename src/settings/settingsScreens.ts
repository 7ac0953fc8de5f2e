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
  [ScreenName.GOAL_SETTING_SCREEN]: async () =>
    (await import("./goal/GoalSettingScreenContainer")).GoalSettingScreenContainer,
  [ScreenName.NATIVE_LANGUAGE_SCREEN]: async () =>
    (await import("./native-language/NativeLanguageScreenContainer")).NativeLanguageScreenContainer,
  [ScreenName.FAVORITE_TOPIC_SCREEN]: async () =>
    (await import("./favorite-topic/FavoriteTopicScreenContainer")).FavoriteTopicScreenContainer,
  [ScreenName.WORD_STORE_SETTING_SCREEN]: async () =>
    (await import("./word-store/WordStoreScreenContainer")).WordStoreScreenContainer,
  [ScreenName.REMINDER_SCREEN]: async () =>
    (await import("./reminder/ReminderScreenContainer")).ReminderScreenContainer,
  [ScreenName.NOTIFICATION_SCREEN]: async () =>
    (await import("./reminder/NotificationScreenContainer")).NotificationScreenContainer,
  [ScreenName.LIGHT_BOX_NOTI_REMINDER]: async () =>
    (await import("./notification-invitation/NotiReminderLightBoxContainer")).NotiReminderLightBoxContainer,
  [ScreenName.SELECT_VOICE_SCREEN]: async () =>
    (await import("./voice/SelectVoiceScreenContainer")).SelectVoiceScreenContainer,
  [ScreenName.VOICE_GROUP_SCREEN]: async () =>
    (await import("./voice/SelectVoiceGroupScreenContainer")).SelectVoiceGroupScreenContainer,
  [ScreenName.CONTACT_US_SETTING_SCREEN]: async () =>
    (await import("./contact/ContactUsSettingScreenContainer")).ContactUsSettingScreenContainer,
  [ScreenName.CONTACT_US_SCREEN]: async () =>
    (await import("./contact/ContactUsScreenContainer")).ContactUsScreenContainer,
  [ScreenName.SUPPORT_US_SCREEN]: async () =>
    (await import("./contact/SupportUsScreenContainer")).SupportUsScreenContainer,
  [ScreenName.REPORT_BUG_SCREEN]: async () =>
    (await import("./contact/ReportBugScreenContainer")).ReportBugScreenContainer,
  [ScreenName.EVENT_LOGS_SCREEN]: async () =>
    (await import("./event-logs/EventLogsScreenContainer")).EventLogsScreenContainer,
  [ScreenName.DATA_SHARING_SCREEN]: async () =>
    (await import("./data-sharing/DataSharingScreenContainer")).DataSharingScreenContainer,
  [ScreenName.DISCOVER_FAQ_SCREEN]: async () =>
    (await import("./faq/DiscoverFAQScreenContainer")).DiscoverFAQScreenContainer,
  [ScreenName.LIBRARY_FAQ_SCREEN]: async () =>
    (await import("./faq/LibraryFAQScreenContainer")).LibraryFAQScreenContainer,
  [ScreenName.FOLLOW_US_SCREEN]: async () =>
    (await import("./follow-us/FollowUsScreenContainer")).FollowUsScreenContainer,
  [ScreenName.GOOGLE_SHEETS_ADD_ON_SCREEN]: async () =>
    (await import("./google-sheets/GoogleSheetsAddOnScreenContainer")).GoogleSheetsAddOnScreenContainer,
  [ScreenName.RATING_SCREEN]: async () =>
    (await import("./rating/RatingScreenContainer")).RatingScreenContainer,
};
