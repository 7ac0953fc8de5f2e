import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

/** What a screen does while a term is saved and afterwards. */
export interface SaveCallbacks {
  onSaving(): void;
  /** Gets the term as it is stored. */
  onSaveSucceeded(vocabulary: SavedTerm): void;
  onSaveFailed(failure: Failure): void;
}
