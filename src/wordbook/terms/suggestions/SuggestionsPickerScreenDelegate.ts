import { runInAction } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { DictionaryEntryDelegate } from "../dictionary/DictionaryEntryDelegate";
import { ObservableSuggestionListState } from "./ObservableSuggestionListState";

export class ObservableSuggestionsPickerScreen extends ObservableScreen {
  readonly suggestionListState: ObservableSuggestionListState;

  constructor(currentVocabularyText: string) {
    super();
    this.suggestionListState = new ObservableSuggestionListState(currentVocabularyText);
  }
}

/** Writes a field into the form and gives the form's new text. */
export type SelectSuggestion = (name: string, value: string) => string;

export class SuggestionsPickerScreenDelegate {
  constructor(
    private readonly state: ObservableSuggestionListState,
    private readonly dictionaryEntryDelegate: DictionaryEntryDelegate,
    private readonly onSelect: SelectSuggestion,
  ) {}

  readonly fetchSuggestions = (): Promise<void> =>
    this.dictionaryEntryDelegate.fetchDictionaryEntry(this.state.currentVocabularyTerm);

  readonly clearSuggestions = (): void => this.dictionaryEntryDelegate.clearDictionaryEntry();

  readonly onSelectSuggestion = (name: string, value: string): void => {
    const text = this.onSelect(name, value);
    runInAction(() => {
      this.state.currentVocabularyText = text;
    });
  };
}
