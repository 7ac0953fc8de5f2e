import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationResponse,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
} from "expo-notifications";
import { Linking } from "react-native";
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

const CHANNEL = "reminders";

/** Android asks for the permission only once there is a channel, and shows its name in the system's settings. */
const createChannel = () =>
  setNotificationChannelAsync(CHANNEL, { name: "Tovi", importance: AndroidImportance.DEFAULT });

type Permissions = Awaited<ReturnType<typeof getPermissionsAsync>>;

/** iOS may let an app notify quietly before the learner has decided. */
const isGranted = ({ granted, ios }: Permissions) =>
  granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;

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
  hasPermission: async () => isGranted(await getPermissionsAsync()),
  async requestPermission() {
    await createChannel();
    return isGranted(await requestPermissionsAsync());
  },
  openSettings: () => Linking.openSettings(),
  async scheduleDaily({ id, title, body, hours, minutes, payload }) {
    await createChannel();
    await scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data: { ...payload } },
      trigger: {
        type: SchedulableTriggerInputTypes.DAILY,
        channelId: CHANNEL,
        hour: hours,
        minute: minutes,
      },
    });
  },
  cancel: (id) => cancelScheduledNotificationAsync(id),
} satisfies Notifications;
