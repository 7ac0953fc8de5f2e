import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type NotificationResponse,
} from "expo-notifications";
import type { Notifications, OpenedNotification } from "./types";

/** Push services carry nothing but texts, so records arrive as JSON. */
function parseRecord(value: unknown): unknown {
  if (typeof value !== "string" || !value.startsWith("{")) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

function toOpened({ notification }: NotificationResponse): OpenedNotification {
  const { content, trigger } = notification.request;
  const push = trigger && "type" in trigger && trigger.type === "push" ? trigger : undefined;
  const attached = { ...push?.payload, ...push?.remoteMessage?.data, ...content.data };
  const payload = Object.fromEntries(
    Object.entries(attached).map(([key, value]) => [key, parseRecord(value)]),
  );
  const collapseKey = push?.remoteMessage?.collapseKey;
  return { payload: collapseKey ? { ...payload, collapse_key: collapseKey } : payload };
}

export const notifications = {
  takeLaunchNotification() {
    const response = getLastNotificationResponse();
    if (!response) return undefined;
    clearLastNotificationResponse();
    return toOpened(response);
  },
  subscribeOpened(listener) {
    const subscription = addNotificationResponseReceivedListener((response) => {
      // Else it would also count as the one that started the app.
      clearLastNotificationResponse();
      listener(toOpened(response));
    });
    return () => subscription.remove();
  },
} satisfies Notifications;
