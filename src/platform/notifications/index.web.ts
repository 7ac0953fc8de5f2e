import type { Notifications } from "./types";

// The web build sends none.
export const notifications = {
  takeLaunchNotification: () => undefined,
  subscribeOpened: () => () => {},
} satisfies Notifications;
