/*
 * Brings the two stored reminders, which have different forms, into one shape of switch, hours and
 * minutes, and writes the active ones as a line of text. A notification that is undefined takes
 * the configured default.
 */
import { config } from "@/core/config/config";
import { joinTexts } from "@/core/strings/joinTexts";
import { strings } from "@/core/strings/strings";
import { readLessonTime } from "@/state/reminders/clockTime";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { getReadableTime } from "../shared/describeSettings";

export type ReminderSettings = Pick<LearnerSettings, "globalReminder" | "notification">;

/** The two daily reminders as the learner has set them, or finds them. */
export function getReminders({
  globalReminder,
  notification = config.user.defaultNotification,
}: ReminderSettings) {
  const { reminderEnabled, hours, minutes } = globalReminder;
  const { dailyTrainingReminder, reminderMeAt } = notification;
  return {
    words: { isOn: reminderEnabled, hours, minutes },
    lesson: { isOn: dailyTrainingReminder, ...readLessonTime(reminderMeAt) },
  };
}

/** When the learner is reminded, the earlier time first: "07:30 am, 08:00 pm". */
export function describeReminders(settings: ReminderSettings): string {
  const { words, lesson } = getReminders(settings);
  const times = [words, lesson]
    .filter(({ isOn }) => isOn)
    .sort((one, other) => one.hours - other.hours || one.minutes - other.minutes)
    .map(getReadableTime);
  // The Set drops a repeated time, so two reminders at 20:30 give "08:30 pm" once. With both off
  // the joined text is empty and strings.off is shown.
  return joinTexts([...new Set(times)]) || strings.off;
}
