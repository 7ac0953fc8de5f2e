import Constants from "expo-constants";
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationResponse,
  requestPermissionsAsync,
  type SchedulableNotificationTriggerInput,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
} from "expo-notifications";
import { Linking, Platform } from "react-native";
import type { DailyNotification, Notifications, OpenedNotification } from "./types";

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

const hasPermission = async () => isGranted(await getPermissionsAsync());

const WEEK = [1, 2, 3, 4, 5, 6, 7];

/** A notification has a trigger for each day of the week at most. */
const getIdentifiers = (id: string) => WEEK.map((day) => (day === 1 ? id : `${id}.${day}`));

async function cancel(id: string): Promise<void> {
  await Promise.all(getIdentifiers(id).map((identifier) => cancelScheduledNotificationAsync(identifier)));
}

/**
 * A daily trigger cannot be told to begin tomorrow. The other six weekdays then repeat weekly and today's comes once
 * more in a week, until the app is next opened and schedules it anew.
 */
function getTriggers({
  hours: hour,
  minutes: minute,
  skipsToday,
}: DailyNotification): SchedulableNotificationTriggerInput[] {
  const date = new Date();
  date.setHours(hour, minute, 0, 0);
  if (!skipsToday || date.getTime() <= Date.now())
    return [{ type: SchedulableTriggerInputTypes.DAILY, hour, minute }];
  date.setDate(date.getDate() + WEEK.length);
  // Triggers count the weekdays from 1, dates from 0.
  return WEEK.map((weekday) =>
    weekday === date.getDay() + 1
      ? { type: SchedulableTriggerInputTypes.DATE, date }
      : { type: SchedulableTriggerInputTypes.WEEKLY, weekday, hour, minute },
  );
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
  hasPermission,
  async requestPermission() {
    await createChannel();
    return isGranted(await requestPermissionsAsync());
  },
  async registerForPush() {
    const hasPush = Constants.expoConfig?.extra?.hasPush?.[Platform.OS] === true;
    // Asking for the token is what registers the device.
    if (hasPush && (await hasPermission())) await getDevicePushTokenAsync();
  },
  openSettings: () => Linking.openSettings(),
  async scheduleDaily(notification) {
    const { id, title, body, payload } = notification;
    await createChannel();
    await cancel(id);
    const identifiers = getIdentifiers(id);
    await Promise.all(
      getTriggers(notification).map((trigger, index) =>
        scheduleNotificationAsync({
          identifier: identifiers[index],
          content: { title, body, data: { ...payload } },
          trigger: { ...trigger, channelId: CHANNEL },
        }),
      ),
    );
  },
  cancel,
} satisfies Notifications;
