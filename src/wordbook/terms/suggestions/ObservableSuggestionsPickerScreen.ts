import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableSuggestionListState } from "./ObservableSuggestionListState";

export class ObservableSuggestionsPickerScreen extends ObservableScreen {
  readonly suggestionListState: ObservableSuggestionListState;

  constructor(componentId: string, currentVocabularyText: string) {
    super(componentId, ScreenName.SUGGESTIONS_PICKER_SCREEN);
    this.suggestionListState = new ObservableSuggestionListState(currentVocabularyText);
  }
}
