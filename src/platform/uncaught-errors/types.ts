/** Failures that no code has caught, promises among them. */
export interface UncaughtErrors {
  /** What the system does with them stays as it is, but it ends the app only when the listener is done. */
  subscribe(listener: (failure: unknown) => Promise<void>): void;
}
