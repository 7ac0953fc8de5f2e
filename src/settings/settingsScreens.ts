/*
 * Maps the names of the settings screens to functions that load their containers. Nothing is
 * imported at the top but the names and a type, so the code of a screen is loaded when its
 * function is first called and not when the table is read. Later calls get the module that is
 * already loaded. To add a screen, give it an entry here whose function resolves to the container
 * itself, not to the module around it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const settingsScreens: ScreenContainerTable = {
  // The parentheses matter: the module is awaited first and the container read from it afterwards.
  // Without them the property would be looked up on the promise, which gives undefined.
  [ScreenName.MORE_SCREEN]: async () => (await import("./profile/MoreScreen")).MoreScreenContainer,
  // The path is written out as a literal in every entry, because a bundler has to see it to know
  // which module to include. A path put together at run time could not be found that way.
  [ScreenName.SETTINGS_SCREEN]: async () => (await import("./hub/SettingsScreen")).SettingsScreenContainer,
  [ScreenName.HELP_SETTING_SCREEN]: async () =>
    (await import("./help/HelpSettingScreen")).HelpSettingScreenContainer,
  [ScreenName.INFO_SETTING_SCREEN]: async () =>
    (await import("./info/InfoSettingScreen")).InfoSettingScreenContainer,
  [ScreenName.LEARNING_SETTING_SCREEN]: async () =>
    (await import("./learning/LearningSettingScreen")).LearningSettingScreenContainer,
  [ScreenName.OFFLINE_LEARNING_SETTING_SCREEN]: async () =>
    (await import("./offline/OfflineLearningSettingScreen")).OfflineLearningSettingScreenContainer,
  [ScreenName.SYNCHRONIZER_SCREEN]: async () =>
    (await import("./synchronizer/SynchronizerScreen")).SynchronizerScreenContainer,
  [ScreenName.THEME_SCREEN]: async () => (await import("./theme/ThemeScreen")).ThemeScreenContainer,
  [ScreenName.DISPLAY_LANGUAGE_SCREEN]: async () =>
    (await import("./display-language/DisplayLanguageScreen")).DisplayLanguageScreenContainer,
  [ScreenName.LEVEL_SCREEN]: async () =>
    (await import("./level/LevelSettingScreen")).LevelSettingScreenContainer,
  [ScreenName.TIMEZONE_SCREEN]: async () =>
    (await import("./timezone/TimezoneScreen")).TimezoneScreenContainer,
  [ScreenName.BROWSER_SCREEN]: async () => (await import("./browser/BrowserScreen")).BrowserScreenContainer,
  // This container comes from a factory for chat light boxes rather than from a page of its own.
  [ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN]: async () =>
    (await import("./support/LightBoxChatWithContainer")).LightBoxChatWithContainer,
  [ScreenName.WHATS_NEW_SCREEN]: async () =>
    (await import("./whats-new/WhatsNewScreen")).WhatsNewScreenContainer,
  [ScreenName.WHATS_NEW_HISTORY_SCREEN]: async () =>
    (await import("./whats-new/WhatsNewHistoryScreen")).WhatsNewHistoryScreenContainer,
  [ScreenName.GOAL_SETTING_SCREEN]: async () =>
    (await import("./goal/GoalSettingScreen")).GoalSettingScreenContainer,
  [ScreenName.NATIVE_LANGUAGE_SCREEN]: async () =>
    (await import("./native-language/NativeLanguageScreen")).NativeLanguageScreenContainer,
  [ScreenName.FAVORITE_TOPIC_SCREEN]: async () =>
    (await import("./favorite-topic/FavoriteTopicScreen")).FavoriteTopicScreenContainer,
  [ScreenName.WORD_STORE_SETTING_SCREEN]: async () =>
    (await import("./word-store/WordStoreScreen")).WordStoreScreenContainer,
  // This entry and the next load the same module and differ only in the export they pick.
  // Whichever is opened first has loaded the code for the other as well.
  [ScreenName.REMINDER_SCREEN]: async () =>
    (await import("./reminder/RemindersScreen")).ReminderScreenContainer,
  [ScreenName.NOTIFICATION_SCREEN]: async () =>
    (await import("./reminder/RemindersScreen")).NotificationScreenContainer,
  [ScreenName.LIGHT_BOX_NOTI_REMINDER]: async () =>
    (await import("./notification-invitation/NotiReminderLightBox")).NotiReminderLightBoxContainer,
  [ScreenName.SELECT_VOICE_SCREEN]: async () =>
    (await import("./voice/SelectVoiceScreen")).SelectVoiceScreenContainer,
  [ScreenName.VOICE_GROUP_SCREEN]: async () =>
    (await import("./voice/SelectVoiceGroupScreen")).SelectVoiceGroupScreenContainer,
  [ScreenName.CONTACT_US_SETTING_SCREEN]: async () =>
    (await import("./contact/ContactUsSettingScreen")).ContactUsSettingScreenContainer,
  // Three names share the contact module: contacting, supporting and reporting a bug each have
  // their own container in it. Renaming one of these exports has to be followed here.
  [ScreenName.CONTACT_US_SCREEN]: async () =>
    (await import("./contact/ContactUsScreen")).ContactUsScreenContainer,
  [ScreenName.SUPPORT_US_SCREEN]: async () =>
    (await import("./contact/ContactUsScreen")).SupportUsScreenContainer,
  [ScreenName.REPORT_BUG_SCREEN]: async () =>
    (await import("./contact/ContactUsScreen")).ReportBugScreenContainer,
  [ScreenName.EVENT_LOGS_SCREEN]: async () =>
    (await import("./event-logs/EventLogsScreen")).EventLogsScreenContainer,
  [ScreenName.DATA_SHARING_SCREEN]: async () =>
    (await import("./data-sharing/DataSharingScreen")).DataSharingScreenContainer,
  // Both FAQ screens live in one module, so opening either loads the two together.
  [ScreenName.DISCOVER_FAQ_SCREEN]: async () => (await import("./faq/FAQScreens")).DiscoverFAQScreenContainer,
  [ScreenName.LIBRARY_FAQ_SCREEN]: async () => (await import("./faq/FAQScreens")).LibraryFAQScreenContainer,
  [ScreenName.FOLLOW_US_SCREEN]: async () =>
    (await import("./follow-us/FollowUsScreen")).FollowUsScreenContainer,
  [ScreenName.GOOGLE_SHEETS_ADD_ON_SCREEN]: async () =>
    (await import("./google-sheets/GoogleSheetsAddOnScreen")).GoogleSheetsAddOnScreenContainer,
  [ScreenName.RATING_SCREEN]: async () => (await import("./rating/RatingScreen")).RatingScreenContainer,
};
