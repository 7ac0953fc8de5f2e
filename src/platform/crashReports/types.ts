/** A service that collects what went wrong on learners' devices. */
export interface CrashReports {
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
  /** Takes what `redact` has stripped: nothing that tells who the learner is. */
  report(failure: unknown, place: string): void;
}
