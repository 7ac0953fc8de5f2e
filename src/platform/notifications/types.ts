/** A notification that the learner tapped. */
export interface OpenedNotification {
  /** What its sender attached. `collapse_key` is there when it came from a server. */
  payload: Readonly<Record<string, unknown>>;
}

/** Shown every day at the same time, by the device's clock. */
export interface DailyNotification {
  /** A later one with the same id takes its place. */
  id: string;
  title: string;
  body: string;
  /** 0 to 23. */
  hours: number;
  minutes: number;
  /** Today's is left out. */
  skipsToday?: boolean;
  /** Handed back when it is tapped. */
  payload?: Readonly<Record<string, unknown>>;
}

export interface Notifications {
  /** The notification that started the app, once; nothing afterwards. */
  takeLaunchNotification(): OpenedNotification | undefined;
  /** Calls the listener when a notification is tapped; returns what ends that. */
  subscribeOpened(listener: (notification: OpenedNotification) => void): () => void;
  hasPermission(): Promise<boolean>;
  /** Asks the learner, unless the system has their answer already. */
  requestPermission(): Promise<boolean>;
  /** Lets the system's push service reach this device. Nothing happens without permission, or in a build without push. */
  registerForPush(): Promise<void>;
  /** Opens the place in the system's settings where the permission is given. Browsers have none to open. */
  openSettings(): Promise<void>;
  /** Without permission it stays silent, and is heard from the moment the permission is there. */
  scheduleDaily(notification: DailyNotification): Promise<void>;
  /** Harmless when there is none of that id. */
  cancel(id: string): Promise<void>;
}
