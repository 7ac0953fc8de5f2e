/*
 * Gives the value found by the shared look-up state the name family, read-only.
 */
import type { WordFamily } from "./DictionaryDocument";
import { ObservableLookupState } from "./ObservableLookupState";

/** The family of a word. */
export class ObservableFamilyState extends ObservableLookupState<WordFamily> {
  get family(): WordFamily | null {
    return this.found;
  }
}
