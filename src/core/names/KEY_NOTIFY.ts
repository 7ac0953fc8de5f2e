/** The kinds of notifications that the app schedules on the device, as their `keyNoti`. */
export const KEY_NOTIFY = {
  NOTIFY_ONE_KEY_LESSON: "lesson",
  NOTIFY_ONE_KEY_STREAK: "streak",
  NOTIFY_ONE_KEY_WHAT_NEW: "whatsnew",
} as const;
