
/*
 * Holds the state of the suggestions sheet, building its suggestion list from the form's text with
 * which the sheet is opened.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableSuggestionListState } from "./ObservableSuggestionListState";

export class ObservableSuggestionsPickerScreen extends ObservableScreen {
  readonly suggestionListState: ObservableSuggestionListState;

  constructor(currentVocabularyText: string) {
    super();
    this.suggestionListState = new ObservableSuggestionListState(currentVocabularyText);
  }
}
