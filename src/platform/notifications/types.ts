/** A notification that the learner tapped. */
export interface OpenedNotification {
  /** What its sender attached. `collapse_key` is there when it came from a server. */
  payload: Readonly<Record<string, unknown>>;
}

export interface Notifications {
  /** The notification that started the app, once; nothing afterwards. */
  takeLaunchNotification(): OpenedNotification | undefined;
  /** Calls the listener when a notification is tapped; returns what ends that. */
  subscribeOpened(listener: (notification: OpenedNotification) => void): () => void;
}
