/** Gathers something about the use of the app, and sends it only with the learner's leave. */
export interface Collector {
  /** Undefined while it is not known who is learning, or what they have chosen. */
  setCollectionEnabled(isEnabled: boolean | undefined): void;
  /** The learner has signed out: nobody else can allow what they leave unsent. */
  endSession(): void;
}
