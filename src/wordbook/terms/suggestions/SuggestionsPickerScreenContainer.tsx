/*
 * Wires the suggestions sheet together from separate parts: a model built from the passed text, a
 * delegate for fetching and selecting, and a list inside the common picker frame. The fetch begins
 * on mount and its result is cleared on unmount, both through the same delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { DictionaryEntryDelegate } from "../dictionary/DictionaryEntryDelegate";
import { termStrings } from "../termStrings";
import { PickerSheet } from "../views/PickerSheet";
import { ObservableSuggestionsPickerScreen } from "./ObservableSuggestionsPickerScreen";
import { SuggestionList } from "./SuggestionList";
import { type SelectSuggestion, SuggestionsPickerScreenDelegate } from "./SuggestionsPickerScreenDelegate";

/**
 * Whoever opens the sheet must pass the form's present text and a callback that receives the
 * chosen suggestion.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SUGGESTIONS_PICKER_SCREEN]: { currentVocabularyText: string; onSelect: SelectSuggestion };
  }
}

export const SuggestionsPickerScreenContainer = defineLightBox({
  name: ScreenName.SUGGESTIONS_PICKER_SCREEN,
  model: ({ passedProps }) => new ObservableSuggestionsPickerScreen(passedProps.currentVocabularyText),
  // The dictionary delegate gets the dictionaryEntryState of the very list state that the view
  // shows; with another one, the list wouldn't see what was fetched.
  delegate: ({ passedProps, eventBus, rootStore, observableScreen: { suggestionListState } }) =>
    new SuggestionsPickerScreenDelegate(
      suggestionListState,
      new DictionaryEntryDelegate(eventBus, rootStore, suggestionListState.dictionaryEntryState),
      passedProps.onSelect,
    ),
  onMount: ({ screenDelegate }) => screenDelegate.fetchSuggestions(),
  onUnmount: ({ screenDelegate }) => screenDelegate.clearSuggestions(),
  // The list gets state and delegate of the same screen, so what is touched is what is updated.
  view: (screen) => (
    <PickerSheet
      {...toLightBoxViewProps(screen)}
      testID="SUGGESTIONS_PICKER_SCREEN"
      listTestID="SUGGESTION_LIST"
      title={termStrings.suggestions}
    >
      <SuggestionList
        state={screen.observableScreen.suggestionListState}
        screenDelegate={screen.screenDelegate}
        showLink={createShowLink(screen.navigatorDelegate)}
      />
    </PickerSheet>
  ),
});
