import type { Failure } from "@/core/actions/Failure";

/** How a delegate tells its caller what has become of a save. */
export interface SaveCallbacks<Saved = void> {
  onSaving(): void;
  onSaveSucceeded(saved: Saved): void;
  onSaveFailed(failure: Failure): void;
}
