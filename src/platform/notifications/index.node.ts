import { createFakeState } from "../createFakeState";
import type { Notifications, OpenedNotification } from "./types";

const opened = createFakeState<OpenedNotification>({ payload: {} });

export const notifications = {
  takeLaunchNotification: () => undefined,
  subscribeOpened: opened.subscribe,
  open: opened.set,
} satisfies Notifications & { open(notification: OpenedNotification): void };
