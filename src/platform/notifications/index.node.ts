/*
 * Keeps notifications in memory, so that tests can choose the learner's answer, play a tap with
 * `open` and look into `scheduled`. Nothing is shown here, and no timer runs.
 */
import { createFakeState } from "../createFakeState";
import type { DailyNotification, Notifications, OpenedNotification } from "./types";

const opened = createFakeState<OpenedNotification>({ payload: {} });
const scheduled = new Map<string, DailyNotification>();
/** `answer` is what the learner says when asked. */
const permission = { isGiven: false, answer: true };

export const notifications = {
  takeLaunchNotification: () => undefined,
  subscribeOpened: opened.subscribe,
  open: opened.set,
  permission,
  hasPermission: async () => permission.isGiven,
  async requestPermission() {
    // A permission once given stays, whatever `answer` becomes later; after a refusal the next
    // call looks at `answer` again.
    permission.isGiven ||= permission.answer;
    return permission.isGiven;
  },
  registerForPush: async () => {},
  openSettings: async () => {},
  scheduled,
  async scheduleDaily(notification) {
    scheduled.set(notification.id, notification);
  },
  async cancel(id) {
    scheduled.delete(id);
  },
} satisfies Notifications & {
  open(notification: OpenedNotification): void;
  permission: typeof permission;
  scheduled: typeof scheduled;
};
