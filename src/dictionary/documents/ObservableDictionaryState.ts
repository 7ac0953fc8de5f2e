import type { DictionaryDocument } from "./DictionaryDocument";
import { ObservableLookupState } from "./ObservableLookupState";

/** What the dictionaries say of a word. */
export class ObservableDictionaryState extends ObservableLookupState<DictionaryDocument> {
  get dictionary(): DictionaryDocument | null {
    return this.found;
  }
}
