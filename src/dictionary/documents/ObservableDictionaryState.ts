import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { DictionaryDocument } from "./DictionaryDocument";

/** What the dictionaries say of a word, and how far the look-up is. */
export class ObservableDictionaryState {
  @observableRef accessor dictionary: DictionaryDocument | null = null;
  @observable accessor translateState = ActivityState.INACTIVE;
  @observable accessor translateError: string | undefined;

  @action reset(): void {
    this.dictionary = null;
    this.translateState = ActivityState.INACTIVE;
    this.translateError = undefined;
  }
}
