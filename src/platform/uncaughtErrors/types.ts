/** Failures that no code has caught, promises among them. */
export interface UncaughtErrors {
  /** What the system does with them stays as it is. */
  subscribe(listener: (failure: unknown) => void): void;
}
