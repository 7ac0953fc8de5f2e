/*
 * Shows what the dictionary suggests for the term being edited and lets each value be added to the
 * form by a touch. Mounting the sheet starts the fetch and unmounting clears it; in between, the
 * list renders from one observable state that the model creates and the delegate works on. A touch
 * goes through the delegate to the opener's callback, whose returned text flows back into that
 * state, so the sheet stays open for further picks.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { createShowLink, type ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AttributedTitle } from "../dictionary/AttributedTitle";
import { DictionaryFailure } from "../dictionary/DictionaryFailure";
import { termStrings } from "../termStrings";
import { PickerSheet } from "../views/PickerSheet";
import type { ObservableSuggestionListState } from "./ObservableSuggestionListState";
import {
  ObservableSuggestionsPickerScreen,
  type SuggestionsPickerParams,
  SuggestionsPickerScreenDelegate,
} from "./SuggestionsPickerScreenDelegate";

/**
 * Merges the parameters of this sheet into the app-wide table, keyed by screen name, so that
 * opening it is type-checked against SuggestionsPickerParams.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SUGGESTIONS_PICKER_SCREEN]: SuggestionsPickerParams;
  }
}

export const SuggestionsPickerScreenContainer = defineLightBox({
  name: ScreenName.SUGGESTIONS_PICKER_SCREEN,
  // The text is taken over once, when the model is created; later changes reach the state through
  // onSelectSuggestion.
  model: ({ passedProps }) => new ObservableSuggestionsPickerScreen(passedProps.currentVocabularyText),
  delegate: (screen) => new SuggestionsPickerScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.fetchSuggestions(),
  onUnmount: ({ screenDelegate }) => screenDelegate.clearSuggestions(),
  view: (screen) => (
    <PickerSheet
      {...screen}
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

interface Props {
  state: ObservableSuggestionListState;
  screenDelegate: SuggestionsPickerScreenDelegate;
  showLink: ShowLink;
}

/** What the dictionary knows of the term beside its meanings, each value to be added by a touch. */
const SuggestionList = observer(function SuggestionList(props: Props) {
  const { state, screenDelegate, showLink } = props;
  const palette = usePalette();
  // Read inside the observer's render, so a change to the state draws the list again.
  const { currentVocabularyTerm, dictionaryEntryState, suggestions, attributions } = state;
  // Checked before the missing entry, since a failed fetch that left no entry would otherwise look
  // like one still loading. The retry is the same fetchSuggestions that runs on mount.
  if (dictionaryEntryState.fetchState.get() === ActivityState.ERROR)
    return (
      <DictionaryFailure
        errorCode={dictionaryEntryState.fetchError.get()}
        fetchDictionaryEntry={screenDelegate.fetchSuggestions}
      />
    );
  // No entry and no error counts as loading, which also covers the first render before the fetch
  // has begun.
  if (!dictionaryEntryState.dictionaryEntry) return <StateView kind="loading" isCompact />;
  // An entry has arrived by now, so an empty list means there is nothing to suggest, not that the
  // answer is still awaited.
  if (suggestions.length === 0) return <StateView kind="empty" isCompact text={termStrings.noSuggestions} />;
  // Groups are keyed by field name and chips by their text, so names must be unique in the list
  // and texts within a group. An added value gets a check mark and a disabled chip: it can't be
  // added twice, nor taken back from here.
  return (
    <>
      <AttributedTitle
        text={termStrings.suggestionsFor}
        term={currentVocabularyTerm}
        attributions={attributions}
        showLink={showLink}
      />
      {suggestions.map(({ name, message, buttons }) => (
        <View key={name} style={styles.item}>
          <DefaultText kind="name" style={{ color: palette.text }}>
            {message}
          </DefaultText>
          <View style={styles.buttons}>
            {buttons.map(({ text, isAdded }) => (
              <Chip
                key={text}
                testID={`ADD_EXTRA_FIELD_BTN_BY_TEXT_${text}`}
                text={text}
                icon={isAdded ? "check" : "plus"}
                role="checkbox"
                isSelected={isAdded}
                disabled={isAdded}
                onPress={() => screenDelegate.onSelectSuggestion(name, text)}
              />
            ))}
          </View>
        </View>
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  item: { gap: 8, paddingVertical: 8 },
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
