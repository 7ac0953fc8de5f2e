import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

/** How a delegate tells its caller what has become of a save. */
export interface SaveCallbacks {
  onSaving(): void;
  onSaveSucceeded(): void;
  onSaveFailed(failure: Failure): void;
}
