import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { DictionaryDocument, WordFamily } from "./DictionaryDocument";

/** What was found of a word, and how far its look-up is. */
export class ObservableLookupState<Found> {
  @observableRef accessor found: Found | null = null;
  @observable accessor translateState = ActivityState.INACTIVE;
  @observable accessor translateError: string | undefined;

  @action reset(): void {
    this.found = null;
    this.translateState = ActivityState.INACTIVE;
    this.translateError = undefined;
  }
}

/** What the dictionaries say of a word. */
export class ObservableDictionaryState extends ObservableLookupState<DictionaryDocument> {
  get dictionary(): DictionaryDocument | null {
    return this.found;
  }
}

/** The family of a word. */
export class ObservableFamilyState extends ObservableLookupState<WordFamily> {
  get family(): WordFamily | null {
    return this.found;
  }
}
