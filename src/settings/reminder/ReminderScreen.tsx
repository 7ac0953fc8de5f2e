/*
 * Describes the word reminder to defineReminderScreen, with its texts and the way to the other
 * reminder. The setting is stored in the same shape the screen works with, so it needs no
 * conversion of the time.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { settingsStrings } from "../settingsStrings";
import { defineReminderScreen } from "./defineReminderScreen";
import { reminderScreenStrings } from "./reminderScreenStrings";

export const ReminderScreenContainer = defineReminderScreen({
  name: ScreenName.REMINDER_SCREEN,
  getTitle: () => strings.Reminder,
  getLabel: () => reminderScreenStrings.words,
  getDescription: () => reminderScreenStrings.wordsText,
  topBarId: "REMINDER_TOP_BAR",
  other: { screen: ScreenName.NOTIFICATION_SCREEN, getTitle: () => settingsStrings.notifications },
  getCurrent: ({ userStore }) => userStore.settings.globalReminder,
  // The fields are named one by one, so anything else on the wish stays out of the settings.
  toSettings: ({ reminderEnabled, hours, minutes }) => ({
    [UserExtraDataName.GLOBAL_REMINDER]: { reminderEnabled, hours, minutes },
  }),
});
