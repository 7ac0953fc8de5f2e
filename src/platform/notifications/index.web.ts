/*
 * Shows daily reminders with timers of the page itself. `schedule` keeps one timer per id; when it
 * rings, it first sets the next day's and then shows the notification if that is allowed. A click
 * on one brings the window to the front and hands the payload to the subscribed listeners.
 */
import type { DailyNotification, Notifications, OpenedNotification } from "./types";

const listeners = new Set<(notification: OpenedNotification) => void>();
const timers = new Map<string, ReturnType<typeof setTimeout>>();

/** Some browsers show notifications of installed apps only, and then lack the whole interface. */
const isSupported = typeof Notification !== "undefined";

const hasPermission = async () => isSupported && Notification.permission === "granted";

function getWait({ hours, minutes, skipsToday }: DailyNotification): number {
  const next = new Date();
  next.setHours(hours, minutes, 0, 0);
  // At 20:00, one for 19:30 waits 23.5 hours and one for 20:30 half an hour, or 24.5 hours with
  // `skipsToday`. Adding a calendar day instead of 24 hours keeps the clock time when summer time
  // begins or ends.
  if (skipsToday || next.getTime() <= Date.now()) next.setDate(next.getDate() + 1);
  return next.getTime() - Date.now();
}

function show({ id, title, body, payload = {} }: DailyNotification): void {
  const notification = new Notification(title, { body, tag: id });
  notification.onclick = () => {
    notification.close();
    window.focus();
    // Goes through a copy, so listeners may come and go meanwhile.
    for (const listener of [...listeners]) listener({ payload });
  };
}

/**
 * An unknown or finished timer is ignored, so its entry may stay in the map.
 */
const stop = (id: string) => clearTimeout(timers.get(id));

function schedule(notification: DailyNotification): void {
  const { id } = notification;
  stop(id);
  const ring = async () => {
    // Comes first, so that the days go on even when showing is refused or fails. `skipsToday` held
    // for the first wait only: a timer that a sleeping computer delays until next morning would
    // otherwise miss that day's.
    schedule({ ...notification, skipsToday: false });
    // Some phones' browsers have the interface, and refuse to use it.
    if (await hasPermission()) show(notification);
  };
  timers.set(
    id,
    setTimeout(() => void ring().catch(console.warn), getWait(notification)),
  );
}

/** A page can remind only while it is open. */
export const notifications = {
  takeLaunchNotification: () => undefined,
  subscribeOpened(listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  hasPermission,
  requestPermission: async () => isSupported && (await Notification.requestPermission()) === "granted",
  registerForPush: async () => {},
  openSettings: async () => {},
  scheduleDaily: async (notification) => schedule(notification),
  cancel: async (id) => stop(id),
} satisfies Notifications;
