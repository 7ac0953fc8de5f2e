/*
 * Defines the dictionary page, from the model and its delegate down to the search field. The model
 * is made from the passed languages, and the delegate then works on that same model, so what it
 * changes is what the view draws. A language bar and the search field stand above the result, and
 * the suggestions lie over the result while `showSuggest` is true. A word that was passed in is
 * searched on mount; without one, the field goes through the dictionary prompt before it takes the
 * focus.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, useEffect, useRef } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { offlineStrings } from "../offline/offlineStrings";
import { SearchHead } from "../translate/SearchHead";
import { TranslateLanguages } from "../translate/TranslateLanguages";
import { TranslateResult } from "../translate/TranslateResult";
import { ShowFullTransContext } from "../views/useShowGlobalTrans";
import { SuggestTextScreen } from "./SuggestTextScreen";
import { ObservableTransReaderScreen, TransReaderScreenDelegate } from "./TransReaderScreenDelegate";

interface TransReaderParams {
  from?: string;
  to?: string;
  /** Searched at once. */
  text?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TRANS_READER_SCREEN]: TransReaderParams;
  }
}

type Props = OpenScreen<TransReaderParams, ObservableTransReaderScreen, TransReaderScreenDelegate>;

/** The dictionary and translator as a page of its own. */
export const TransReaderScreenContainer = defineScreen({
  name: ScreenName.TRANS_READER_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so the string is read when the title is asked for and not when the module loads.
  title: () => strings.Dictionary,
  model: ({ passedProps: { from, to } }) => new ObservableTransReaderScreen(from, to),
  delegate: (screen) => new TransReaderScreenDelegate(screen),
  // Without a text, `prepare` falls back to an empty one: nothing is searched, but its reaction
  // for pictures is still set up.
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.prepare(passedProps.text),
  onUnmount: ({ screenDelegate }) => screenDelegate.translateDelegate.stopSound(),
  view: (screen) => {
    const { observableScreen, screenDelegate } = screen;
    // `autoPronunciation` is a getter on the user's settings, so this line reads the setting anew
    // at each draw. The two delegates stay the same for the life of the screen.
    const { translateDelegate, explainDelegate, autoPronunciation } = screenDelegate;
    const { page } = usePalette();
    // The list is drawn after `TranslateResult` in the same box, so the result stays mounted
    // beneath it and is there again as soon as `showSuggest` turns false. The page colour behind
    // the rows keeps the result from showing through.
    const { showSuggest, suggestList } = observableScreen.suggestListState;
    return (
      <Screen
        testID="TRANS_READER_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <TranslateLanguages screenDelegate={translateDelegate}>
          {(languageBar) => (
            <View style={styles.page}>
              <SearchHead languageBar={languageBar}>
                <SearchField {...screen} />
              </SearchHead>
              <View style={styles.result}>
                <ShowFullTransContext value={screenDelegate.reSearch}>
                  <TranslateResult
                    isPage
                    observableScreen={observableScreen}
                    screenDelegate={translateDelegate}
                    explainDelegate={explainDelegate}
                    autoPronunciation={autoPronunciation}
                  />
                </ShowFullTransContext>
                {showSuggest ? (
                  <View style={[StyleSheet.absoluteFill, { backgroundColor: page }]}>
                    <SuggestTextScreen
                      dataSuggest={suggestList}
                      onPress={screenDelegate.setSearchInputAndSubmit}
                    />
                  </View>
                ) : null}
              </View>
            </View>
          )}
        </TranslateLanguages>
      </Screen>
    );
  },
});

/** A view of its own, so that typing does not draw the dictionary again. */
const SearchField = observer(function SearchField(props: Props) {
  const { observableScreen, screenDelegate, passedProps } = props;
  // Has to be read in this component: MobX redraws the observer that reads a value, so reading it
  // in the page's view would redraw the page at each letter.
  const { searchInput } = observableScreen;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const { showDownloadDictionaryPrompt } = screenDelegate.promptDelegate;
  // Reduced to yes or no, so the effect depends on whether a word came along and not on which:
  // "bus" and "rain" both give true, an empty text gives false.
  const hasText = Boolean(passedProps.text);
  // The focus is passed as a callback, so the keyboard waits until the prompt is done with. The
  // field may be gone by then, hence the `?.`.
  useEffect(() => {
    // Whoever came with a word wants to read.
    if (!hasText) void showDownloadDictionaryPrompt(() => input.current?.focus());
  }, [hasText, showDownloadDictionaryPrompt]);
  // `onSubmitEditing` is wrapped because the handler would otherwise get the event as its `text`;
  // called with nothing, it takes what stands in the field. The clear button is there only while
  // the field has text.
  return (
    <TextField
      ref={input}
      testID="TRANS_READER_INPUT"
      icon="search"
      label={dictionaryStrings.typeToTranslate}
      placeholder={dictionaryStrings.typeToTranslate}
      hidesLabel
      value={searchInput}
      returnKeyType="search"
      onFocus={screenDelegate.onFocus}
      onChangeText={screenDelegate.onChangeText}
      onSubmitEditing={() => screenDelegate.setSearchInputAndSubmit()}
      right={
        searchInput ? (
          <IconButton
            testID="CLEAR_BTN"
            icon="x"
            label={offlineStrings.clear}
            onPress={() => {
              // If the field already has the focus, `focus()` brings no new focus event. The
              // history appears all the same, because `clearDic` loads it itself.
              screenDelegate.clearDic();
              input.current?.focus();
            }}
          />
        ) : undefined
      }
      style={styles.field}
    />
  );
});

/**
 * `result` takes the height that the search head leaves, and the suggestions fill just this box,
 * so the field above stays uncovered while typing.
 */
const styles = StyleSheet.create({
  // Lines of any length are hard to read.
  page: { flex: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center" },
  field: { marginHorizontal: 16, marginVertical: 8 },
  result: { flex: 1 },
});
