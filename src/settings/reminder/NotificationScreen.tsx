/*
 * Describes the lesson reminder to defineReminderScreen: its texts, the way to the other reminder
 * and two conversions. getCurrent turns the stored setting into a switch with hours and minutes,
 * and toSettings turns these back into the stored form, where the time is a single value.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { formatClockTime, parseClockTime } from "@/state/reminders/clockTime";
import { settingsStrings } from "../settingsStrings";
import { defineReminderScreen } from "./defineReminderScreen";
import { reminderScreenStrings } from "./reminderScreenStrings";

/** Offered where the stored text is no time. */
const MORNING = { hours: 8, minutes: 30 };

export const NotificationScreenContainer = defineReminderScreen({
  name: ScreenName.NOTIFICATION_SCREEN,
  getTitle: () => settingsStrings.notifications,
  getLabel: () => reminderScreenStrings.lesson,
  getDescription: () => reminderScreenStrings.lessonText,
  topBarId: "MORE_TOP_BAR",
  other: { screen: ScreenName.REMINDER_SCREEN, getTitle: () => strings.Reminder },
  getCurrent({ userStore }) {
    // Without a stored notification setting, the default from config supplies both the switch and
    // the time.
    const { dailyTrainingReminder, reminderMeAt } =
      userStore.settings.notification ?? config.user.defaultNotification;
    return { reminderEnabled: dailyTrainingReminder, ...(parseClockTime(reminderMeAt) ?? MORNING) };
  },
  // The rest pattern gathers what is left beside the switch, so { reminderEnabled: true, hours: 8,
  // minutes: 30 } passes { hours: 8, minutes: 30 } to formatClockTime.
  toSettings: ({ reminderEnabled, ...time }) => ({
    [UserExtraDataName.USER_NOTIFICATION]: {
      dailyTrainingReminder: reminderEnabled,
      reminderMeAt: formatClockTime(time),
    },
  }),
});
