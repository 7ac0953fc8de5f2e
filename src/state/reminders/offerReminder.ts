/*
 * Shows the reminder's light box if the platform, the remote setting and the learner's own record
 * all allow it, and otherwise does nothing.
 */
import dayjs from "dayjs";
import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

/** Minutes between two offers. */
const WAIT = 45;

/** Offers the daily reminder to learners who may want it by now. */
export function offerReminder({
  rootStore,
  navigatorDelegate,
}: Pick<OpenScreen, "rootStore" | "navigatorDelegate">): void {
  const user = rootStore.userStore.currentUser;
  // `keepReminders` keeps `showReminderNotification` opposite to the permission, so whoever has
  // allowed notifications is not asked.
  if (!Platform.isIos || !get("showRemindOld") || !user?.showReminderNotification) return;
  const { numberIgnoreToday = 0, dayShowReminderNotification: lastTime } = user;
  // The third ignored offer ends them. `diff` cuts off to whole minutes, so 44 minutes and 59
  // seconds are still too early.
  if (numberIgnoreToday > 2 || (lastTime && dayjs().diff(lastTime, "minute") < WAIT)) return;
  navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_NOTI_REMINDER);
}
