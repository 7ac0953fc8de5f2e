/*
 * Builds two search screens over the public library from one recipe. Each gets its own name, texts
 * and word form, while the model, the delegate, the top bar and the view are shared. The view
 * reads the model and passes actions to the delegate, which searches and writes the results back
 * into the model. The list type in the model decides whether words or word books are drawn below
 * the search header.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { publicStrings } from "../publicStrings";
import {
  LibraryListType,
  LibraryScreenDelegate,
  ObservableLibraryScreen,
  type SearchKind,
  type SearchParams,
} from "./LibraryScreenDelegate";
import { PublicSetList } from "./PublicSetList";
import { SearchFloatingButton } from "./SearchFloatingButton";
import { SearchHeader, type SearchTexts } from "./SearchHeader";
import { TranslationAndPublicVocabularyList } from "./TranslationAndPublicVocabularyList";

/**
 * Adds both screen names to the shared parameter map, so that opening either one is checked
 * against SearchParams.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.DISCOVER_SCREEN]: SearchParams;
    [ScreenName.LIBRARY_SCREEN]: SearchParams;
  }
}

const { PREMADE_SET_LIST, TRANSLATION_AND_PUBLIC_VOCABULARY_LIST } = LibraryListType;

/**
 * What differs between the two screens. The fields inherited from SearchKind are not used by the
 * view; they are gathered into `kind` and go to the delegate.
 */
interface SearchScreen<Name> extends SearchKind {
  name: Name;
  showsTabs: boolean;
  /** Explains how to search here. */
  tips: ScreenName.DISCOVER_FAQ_SCREEN | ScreenName.LIBRARY_FAQ_SCREEN;
  /**
   * Called on each drawing of the view, so the texts are not fixed when the module loads.
   */
  getTexts(): SearchTexts;
  showsCounts: boolean;
}

/** The public library: ready-made word books first, then whatever is searched for. */
const definePublicSearch = <Name extends ScreenName.DISCOVER_SCREEN | ScreenName.LIBRARY_SCREEN>({
  name,
  showsTabs,
  tips,
  getTexts,
  showsCounts,
  ...kind
}: SearchScreen<Name>) =>
  defineScreen({
    name,
    topBarID: name.replace("SCREEN", "TOP_BAR"),
    options: { bottomTabs: { visible: showsTabs } },
    // A new model for each opened screen, so two searches never share their text or results.
    model: () => new ObservableLibraryScreen(),
    // The delegate works on the model above, which it finds in `screen` as observableScreen.
    delegate: (screen) => new LibraryScreenDelegate(screen, kind),
    topBar: ({ navigatorDelegate, screenDelegate }) => {
      const sets = new ObservableTopBarButton({
        testID: "SHOW_SET_SELECTION_MENU_BTN",
        icon: "globe",
        label: publicStrings.chooseLanguage,
        onPress: screenDelegate.chooseSet,
      });
      const tip = new ObservableTopBarButton({
        testID: "TIP_BTN",
        icon: "help-circle",
        label: strings.searchTips,
        onPress: () => navigatorDelegate.push(tips),
      });
      const back = createBackButton(() => navigatorDelegate.dismissScreen());
      return new ObservableTitleTopBar({ title: publicStrings.title, left: back, right: [tip, sets] });
    },
    // The first search starts here and not in the constructor of the delegate, which only puts its
    // helpers together.
    onMount: ({ screenDelegate }) => screenDelegate.start(),
    view: (screen) => {
      const { observableScreen, screenDelegate } = screen;
      const { page, text } = usePalette();
      const { listType, searchedText, publicSetListState, screenLayout } = observableScreen;
      // Null while the number is not known. Null and 0 both leave the heading without a number,
      // while 12 adds " (12)" to it.
      const count = observableScreen.publicSetCount.get();
      // One PublicSetList shows both the ready-made word books and those found by a search. This
      // flag picks the heading, which needs at least one loaded book, and what an empty list says:
      // an offer to choose another language, or that nothing was found for the searched text.
      const isPremade = listType === PREMADE_SET_LIST;
      return (
        <Screen testID={name} observableScreen={observableScreen} style={{ backgroundColor: page }}>
          <SearchHeader {...screen} texts={getTexts()} showsCounts={showsCounts} />
          {listType === TRANSLATION_AND_PUBLIC_VOCABULARY_LIST ? (
            <TranslationAndPublicVocabularyList {...screen} />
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
                    onAction={screenDelegate.chooseSet}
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
    },
  });

/**
 * Hides the bottom tabs, gives words as phrases, edits a translation in separate fields and shows
 * counts on the result tabs.
 */
export const LibraryScreenContainer = definePublicSearch({
  name: ScreenName.LIBRARY_SCREEN,
  showsTabs: false,
  wordForm: "phrases",
  translationEditor: "fields",
  getTexts: () => ({
    hint: strings.search_desc,
    setsTab: strings.Categories,
  }),
  tips: ScreenName.LIBRARY_FAQ_SCREEN,
  showsCounts: true,
});

/** The same search above the tabs, with words as a dictionary gives them. */
export const DiscoverScreenContainer = definePublicSearch({
  name: ScreenName.DISCOVER_SCREEN,
  showsTabs: true,
  wordForm: "entries",
  translationEditor: "text",
  // Only the hint and the label of the tab for word books vary between the screens; the other
  // labels are the same for both.
  getTexts: () => ({
    hint: publicStrings.discoverHint,
    setsTab: publicStrings.categories,
  }),
  tips: ScreenName.DISCOVER_FAQ_SCREEN,
  showsCounts: false,
});
