/*
 * Shows the search field and, below it, either a hint with two examples or the tabs that choose
 * between words and word books. The list type in the observable screen decides which of the two
 * appears. Typing, submitting, clearing, choosing a tab and pressing an example all go to the
 * screen delegate. The header changes the screen's state itself in one place only, where it takes
 * back the wish for focus.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import { getListMargin } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { takeWish, useCaret } from "../../terms/form/useCaret";
import { publicStrings } from "../publicStrings";
import {
  LibraryListType,
  type LibraryScreenDelegate,
  type ObservableLibraryScreen,
} from "./LibraryScreenDelegate";

export interface SearchTexts {
  /** What leads to the two examples. */
  hint: string;
  setsTab: string;
}

interface Props {
  observableScreen: ObservableLibraryScreen;
  screenDelegate: LibraryScreenDelegate;
  texts: SearchTexts;
  /** Whether the tabs say how much was found. */
  showsCounts: boolean;
}

const { PREMADE_SET_LIST, PUBLIC_SET_LIST, TRANSLATION_AND_PUBLIC_VOCABULARY_LIST } = LibraryListType;

/** A view of its own, so that typing does not draw the lists again. */
export const SearchHeader = observer(function SearchHeader(props: Props) {
  // The delegate's methods for typing, submitting, clearing and choosing a tab are passed on below
  // without their object. Those that use `this` must therefore be bound in the delegate, for
  // instance as arrow function fields.
  const { observableScreen, screenDelegate, showsCounts, texts } = props;
  // Focus is asked for through a flag on the screen. The callback sets it back to false, so that a
  // wish once taken does not bring the focus back later. No caret position is asked for, hence the
  // null.
  const { ref } = useCaret({
    takeFocus: () =>
      takeWish(observableScreen.shouldFocusSearchInput, false, () => {
        observableScreen.shouldFocusSearchInput = false;
      }),
    takePosition: () => null,
  });
  const { searchInput, listType, numOfSets, numOfTranslationsAndVocabulary, screenLayout } = observableScreen;
  const { secondaryText, accentText } = usePalette();
  // A count of 0 is left out even when counts are on: the label "Sets" with 12 becomes "Sets
  // (12)", and with 0 it stays "Sets".
  const withCount = (label: string, count: number) => (showsCounts && count ? `${label} (${count})` : label);
  // The shown word comes from the string table, but the searched one is a fixed English word. An
  // example thus starts the same search whatever text the learner reads.
  const renderExample = (shown: string, searched: string) => (
    <DefaultText
      kind="translation"
      role="link"
      style={{ color: accentText, fontWeight: "700" }}
      onPress={() => screenDelegate.search(searched)}
    >
      {shown}
    </DefaultText>
  );
  // The hint stands only above the premade sets. For the other list types the tabs take its place,
  // with the current list type as the selected key, so the keys of the tabs must be values of
  // `LibraryListType`.
  return (
    <View style={{ paddingHorizontal: getListMargin(screenLayout.width), paddingTop: 12 }}>
      <SearchField
        ref={ref}
        testID="SEARCH_INPUT"
        label={publicStrings.searchHint}
        placeholder={publicStrings.examples}
        value={searchInput}
        onChangeText={screenDelegate.onChangeInput}
        onSubmitEditing={screenDelegate.onSubmitEditing}
        right={
          searchInput ? (
            <IconButton
              testID="CLEAR_SEARCH_INPUT"
              icon="x"
              label={publicStrings.clearSearch}
              onPress={screenDelegate.clearSearchInput}
            />
          ) : undefined
        }
      />
      {listType === PREMADE_SET_LIST ? (
        <DefaultText kind="translation" style={[styles.hint, { color: secondaryText }]}>
          {`${texts.hint} `}
          {renderExample(strings.cat, "cat")}
          {` ${strings.or} `}
          {renderExample(strings.animals, "animals")}
          {getSigns().fullStop}
        </DefaultText>
      ) : (
        <TextTabs
          tabs={[
            {
              key: TRANSLATION_AND_PUBLIC_VOCABULARY_LIST,
              text: withCount(strings.Terms, numOfTranslationsAndVocabulary),
              testID: "VIEW_TRANSLATION_AND_SEARCH_VOCABULARY_RESULT_BTN",
            },
            {
              key: PUBLIC_SET_LIST,
              text: withCount(texts.setsTab, numOfSets),
              testID: "VIEW_SEARCH_SET_RESULT_BTN",
            },
          ]}
          selected={listType}
          onSelect={screenDelegate.setListType}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ hint: { paddingTop: 8, paddingBottom: 4 } });
