/*
 * Draws the public library search: a header with the field and its tabs or examples, one list
 * below it, and a floating button that leads back to the field. Both components observe the model
 * and hold no search state themselves. Input goes to the delegate, whose changes to the model
 * cause the next drawing. The header is split off because it reads the typed text, which changes
 * far more often than the lists do.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getListMargin } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { takeWish, useCaret } from "../../terms/form/useCaret";
import { publicStrings } from "../publicStrings";
import type { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";
import type { TranslationActionMenuDelegate } from "../words/TranslationActionMenuDelegate";
import { LibraryListType } from "./LibraryListType";
import type { LibraryScreenDelegate, ObservableLibraryScreen } from "./LibraryScreenDelegate";
import { PublicSetList } from "./PublicSetList";
import { SearchFloatingButton } from "./SearchFloatingButton";
import { TranslationAndPublicVocabularyList } from "./TranslationAndPublicVocabularyList";

/**
 * The texts that vary with the screen; the other labels are taken from the shared strings.
 */
export interface SearchTexts {
  placeholder: string;
  /** What leads to the two examples. */
  hint: string;
  setsTab: string;
}

/**
 * Passed on whole to the header and to the list of words, so a property may be needed there even
 * if PublicSearchScreen does not read it.
 */
interface Props {
  observableScreen: ObservableLibraryScreen;
  screenDelegate: LibraryScreenDelegate;
  menu: PublicVocabularyActionMenuDelegate;
  translationMenu: TranslationActionMenuDelegate;
  showLink: ShowLink;
  texts: SearchTexts;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  wordStoreSetting: LearnerSettings["wordStoreSettings"];
  /**
   * Whether the tabs carry the number of loaded results. The number in the heading of the
   * ready-made books does not depend on it.
   */
  showsCounts: boolean;
  chooseSet(): void;
}

const { PREMADE_SET_LIST, PUBLIC_SET_LIST, TRANSLATION_AND_PUBLIC_VOCABULARY_LIST } = LibraryListType;

/** The public library: ready-made word books first, then whatever is searched for. */
export const PublicSearchScreen = observer(function PublicSearchScreen(props: Props) {
  const { observableScreen, screenDelegate, chooseSet } = props;
  const { page, text } = usePalette();
  // The typed searchInput is left out on purpose of speed: reading it here would draw the lists
  // again on every key.
  const { listType, searchedText, publicSetListState, screenLayout } = observableScreen;
  // The number of all ready-made books, not of the loaded ones. While it is null, or if it is 0,
  // the heading stands without a number.
  const count = observableScreen.publicSetCount.get();
  // Both kinds of word book list go through one PublicSetList. For the ready-made books it gets a
  // heading once there are rows, and when empty a button to choose another language; for a search
  // it gets no heading, and when empty a message with the searched text.
  const isPremade = listType === PREMADE_SET_LIST;
  return (
    <Screen
      testID={observableScreen.screenName}
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <SearchHeader {...props} />
      {listType === TRANSLATION_AND_PUBLIC_VOCABULARY_LIST ? (
        <TranslationAndPublicVocabularyList {...props} />
      ) : (
        <PublicSetList
          testID="PUBLIC_SET_LIST"
          screenLayout={screenLayout}
          state={publicSetListState}
          isSearchResult={!isPremade}
          showSetDetailModal={screenDelegate.showSetDetailModal}
          refresh={screenDelegate.refreshCurrentList}
          header={
            isPremade && publicSetListState.items?.length ? (
              <DefaultText role="heading" kind="heading" style={{ color: text }}>
                {count ? `${publicStrings.readyMade} (${count})` : publicStrings.readyMade}
              </DefaultText>
            ) : undefined
          }
          empty={
            isPremade ? (
              <StateView
                testID="UNSUPPORTED_SECTION"
                kind="empty"
                text={publicStrings.noSets}
                actionText={publicStrings.chooseLanguage}
                onAction={chooseSet}
              />
            ) : (
              <StateView
                testID="NO_RESULTS"
                kind="empty"
                text={formatString(publicStrings.nothingFound, searchedText)}
              />
            )
          }
        />
      )}
      <SearchFloatingButton focusSearchInput={screenDelegate.focusSearchInput} />
    </Screen>
  );
});

/** A view of its own, so that typing does not draw the lists again. */
const SearchHeader = observer(function SearchHeader(props: Props) {
  const { observableScreen, screenDelegate, showsCounts, texts } = props;
  // Connects the field to the wish in the model, so that the floating button can focus it without
  // holding a reference to it.
  const { ref } = useCaret({
    takeFocus: () =>
      takeWish(observableScreen.shouldFocusSearchInput, false, () => {
        // Were it left true, the next focusSearchInput would write the same value, and MobX would
        // tell no observer about it.
        observableScreen.shouldFocusSearchInput = false;
      }),
    // The model never asks for a caret position, only for the focus.
    takePosition: () => null,
  });
  // Reading the counts here makes the tabs follow the lists as pages arrive.
  const { searchInput, listType, numOfSets, numOfTranslationsAndVocabulary, screenLayout } = observableScreen;
  const { secondaryText, accentText } = usePalette();
  // With counts on, a label "Terms" and 32 rows give "Terms (32)". For 0 rows the bare label
  // stays, so a tab shows no "(0)" while its search is still running.
  const withCount = (label: string, count: number) => (showsCounts && count ? `${label} (${count})` : label);
  // The shown word is in the language of the interface, while the searched one is fixed. Pressing
  // it calls search directly, which also fills the field and switches to the results.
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
  // The field stays in place for every list type; only the row below it changes. Ready-made books
  // come with the hint and its two examples, search results with the tabs. The clear button exists
  // only while there is text, and pressing it brings the hint back.
  return (
    <View style={{ paddingHorizontal: getListMargin(screenLayout.width), paddingTop: 12 }}>
      <SearchField
        ref={ref}
        testID="SEARCH_INPUT"
        label={publicStrings.searchHint}
        placeholder={texts.placeholder}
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
          {renderExample(strings.animals, "animals")}.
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

/**
 * Only fixed spacing is kept here; colours come from the palette at drawing time.
 */
const styles = StyleSheet.create({ hint: { paddingTop: 8, paddingBottom: 4 } });
