/*
 * Holds the picker's observable state, with separate halves for the look-up and the translations,
 * next to the term that it was made for.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableDictionaryEntryState } from "./ObservableDictionaryEntryState";
import { ObservableTranslationListState } from "./ObservableTranslationListState";

export class ObservableDictionaryPickerScreen extends ObservableScreen {
  readonly dictionaryEntryState = new ObservableDictionaryEntryState();
  readonly translationListState = new ObservableTranslationListState();

  constructor(readonly currentTerm: string) {
    super();
  }
}
