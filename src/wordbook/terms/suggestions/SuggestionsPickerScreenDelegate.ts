/*
 * Connects the suggestion list to the dictionary and to the form that opened the sheet. The
 * delegate looks up the term held in the list state, and passes a chosen value to the opener's
 * onSelect, which answers with the form's new text.
 */
import { runInAction } from "mobx";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { DictionaryEntryDelegate } from "../dictionary/DictionaryEntryDelegate";
import { ObservableSuggestionListState } from "./ObservableSuggestionListState";

export class ObservableSuggestionsPickerScreen extends ObservableScreen {
  readonly suggestionListState: ObservableSuggestionListState;

  constructor(currentVocabularyText: string) {
    super();
    this.suggestionListState = new ObservableSuggestionListState(currentVocabularyText);
  }
}

export interface SuggestionsPickerParams {
  currentVocabularyText: string;
  /** Writes a field into the form and gives the form's new text. */
  onSelect(name: string, value: string): string;
}

export class SuggestionsPickerScreenDelegate {
  private readonly state: ObservableSuggestionListState;
  private readonly dictionaryEntryDelegate: DictionaryEntryDelegate;

  constructor(
    private readonly screen: OpenScreen<SuggestionsPickerParams, ObservableSuggestionsPickerScreen>,
  ) {
    // Must be set first, as the next line reads its dictionaryEntryState.
    this.state = screen.observableScreen.suggestionListState;
    this.dictionaryEntryDelegate = new DictionaryEntryDelegate(screen, this.state.dictionaryEntryState);
  }

  /**
   * An arrow property keeps its receiver when the view hands it on as a bare callback for the
   * retry.
   */
  readonly fetchSuggestions = (): Promise<void> =>
    this.dictionaryEntryDelegate.fetchDictionaryEntry(this.state.currentVocabularyTerm);

  readonly clearSuggestions = (): void => this.dictionaryEntryDelegate.clearDictionaryEntry();

  readonly onSelectSuggestion = (name: string, value: string): void => {
    const text = this.screen.passedProps.onSelect(name, value);
    // Runs after onSelect has returned, so if that throws, the state keeps its old text.
    runInAction(() => {
      this.state.currentVocabularyText = text;
    });
  };
}
