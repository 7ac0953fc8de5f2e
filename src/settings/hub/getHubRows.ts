/*
 * Builds the rows of the main settings page, sorted into the three groups it draws. Most rows just
 * name the screen they lead to. The one for ad choices has a handler instead, and appears only
 * when the caller passes one, so the app group has three rows without it and four with it. The
 * texts are read on each call, which is why this is a function and not a constant list.
 */
import { adStrings } from "@/account/ad/adStrings";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { settingsStrings } from "../settingsStrings";
import type { SettingsRow } from "../shared/SettingsGroup";

/**
 * Partial on purpose: a status without an entry, such as UNKNOWN, gives no description because the
 * lookup is followed by an optional call. PERSONALIZED gives the personalized text, while UNKNOWN
 * gives undefined and the row is still shown. A new status therefore needs an entry here only if
 * it should be described.
 */
const describeAds: Partial<Record<ConsentStatus, () => string>> = {
  // The values are functions because this table is built once, when the module loads, while the
  // texts should be read at drawing time.
  [ConsentStatus.PERSONALIZED]: () => adStrings.personalized,
  [ConsentStatus.NON_PERSONALIZED]: () => adStrings.notPersonalized,
};

/**
 * Everything that can be set, but for what the Profile tab shows itself. Read while drawing.
 * @param changeAdConsent only where there is an ad service
 */
export const getHubRows = (
  changeAdConsent?: () => void,
  adConsent = ConsentStatus.UNKNOWN,
): Record<"learning" | "app" | "about", SettingsRow[]> => ({
  learning: [
    {
      testID: "LEARNING_BTN",
      icon: "sliders",
      text: settingsStrings.learningDetails,
      screen: ScreenName.LEARNING_SETTING_SCREEN,
    },
    {
      testID: "SET_MANAGEMENT_BTN",
      icon: "flag",
      text: strings.manageLanguage,
      screen: ScreenName.SET_MANAGEMENT_SCREEN,
    },
    {
      testID: "AUTO_ARCHIVE_BTN",
      icon: "archive",
      text: strings.Auto_Archive,
      screen: ScreenName.AUTO_ARCHIVE_SCREEN,
    },
    {
      testID: "WORD_STORE_MODE_BTN",
      icon: "credit-card",
      text: settingsStrings.wordStore,
      screen: ScreenName.WORD_STORE_SETTING_SCREEN,
    },
    {
      testID: "SYNC_WITH_GOOGLE_SHEETS_BTN",
      icon: "grid",
      text: strings.Google_Sheets_Add_On,
      screen: ScreenName.GOOGLE_SHEETS_ADD_ON_SCREEN,
    },
    {
      testID: "DOWNLOAD_DATA_BTN",
      icon: "download",
      text: strings.Offline_Learning_settings,
      screen: ScreenName.OFFLINE_LEARNING_SETTING_SCREEN,
    },
  ],
  app: [
    {
      testID: "NOTIFICATION_BTN",
      icon: "bell",
      text: strings.Reminder,
      screen: ScreenName.NOTIFICATION_SCREEN,
    },
    {
      testID: "SYNCHRONIZER_BTN",
      icon: "refresh-cw",
      text: strings.Synchronizer,
      screen: ScreenName.SYNCHRONIZER_SCREEN,
    },
    {
      testID: "DATA_SHARING_BTN",
      icon: "shield",
      text: strings.Data_Sharing,
      screen: ScreenName.DATA_SHARING_SCREEN,
    },
    ...(changeAdConsent
      ? [
          {
            testID: "AD_CONSENT_BTN",
            icon: "tag",
            text: settingsStrings.adChoices,
            description: describeAds[adConsent]?.(),
            onPress: changeAdConsent,
          } as const,
        ]
      : []),
  ],
  about: [
    {
      testID: "HELP_BTN",
      icon: "help-circle",
      text: strings.blogAndHelpCenter,
      screen: ScreenName.HELP_SETTING_SCREEN,
    },
    {
      testID: "FAQ_BTN",
      icon: "list",
      text: strings.searchTips,
      screen: ScreenName.LIBRARY_FAQ_SCREEN,
    },
    {
      testID: "CONTACT_SUPPORT_BTN",
      icon: "mail",
      text: strings.contactUs,
      screen: ScreenName.CONTACT_US_SETTING_SCREEN,
    },
    {
      testID: "FOLLOW_US_BTN",
      icon: "thumbs-up",
      text: strings.Follow_Us,
      screen: ScreenName.FOLLOW_US_SCREEN,
    },
    {
      testID: "WHATS_NEW_BTN",
      icon: "star",
      text: strings.What_new,
      screen: ScreenName.WHATS_NEW_HISTORY_SCREEN,
    },
    { testID: "INFO_BTN", icon: "info", text: strings.Info, screen: ScreenName.INFO_SETTING_SCREEN },
  ],
});
