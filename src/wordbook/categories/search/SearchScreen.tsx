/*
 * Defines the search screen, from its model and delegate to the top bar and the view. Typed text
 * goes from the search bar to the delegate, which sets searchedText and fills the list state; the
 * view shows that list, or a hint while nothing has been searched. The selection is shared by the
 * list, the top bar, the bulk action bar and the back handler, so all of them work on the same
 * vocabularyListState.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { categoryStrings } from "../categoryStrings";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { VocabularyBulkActionBar } from "../terms/VocabularyBulkActionBar";
import { VocabularyList } from "../terms/VocabularyList";
import { ObservableSearchScreen, WordSearchScreenDelegate } from "./WordSearchScreenDelegate";

/**
 * Adds this screen's parameters to the shared interface by declaration merging, so that they are
 * typed by screen name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** With `isClipBank`, the clips of all clip books are searched in place of the words. */
    [ScreenName.SEARCH_SCREEN]: { isClipBank?: boolean };
  }
}

export const SearchScreenContainer = defineScreen({
  name: ScreenName.SEARCH_SCREEN,
  topBarID: "SEARCH_TOP_BAR",
  // When isClipBank is left out, undefined reaches the constructor and its default makes it false,
  // which means a search among words.
  model: ({ passedProps }) => new ObservableSearchScreen(passedProps.isClipBank),
  delegate: (screen) => new WordSearchScreenDelegate(screen),
  topBar: (screen) => {
    // This observer belongs to the screen and hides, inside this function, the one imported from
    // mobx-react-lite.
    const { observer, observableScreen, screenDelegate, navigatorDelegate } = screen;
    const { vocabularyListState, isClipBank } = observableScreen;
    const setMenu = new SetSelectionMenuDelegate(screen);
    const chooseSet = new ObservableTopBarButton({
      testID: "SHOW_SET_SELECTION_MENU_BTN",
      icon: "globe",
      label: strings.changeTargetLanguage,
      onPress: () => setMenu.showActiveSetsForSetSelection(),
    });
    return createSelectionTopBar(observer, {
      getTitle: () => strings.placeholder_search,
      back: () => navigatorDelegate.dismissScreen(),
      buttons: isClipBank ? [] : [chooseSet],
      isSelectionModeOn: vocabularyListState.isSelectionModeOn,
      // The count is passed as a function and isSelectionModeOn as the box itself, so neither is
      // fixed at the value it has when the bar is built.
      getSelectedCount: () => vocabularyListState.numOfVocabularySelected,
      clearSelections: screenDelegate.tools.selection.clearSelections,
    });
  },
  // Mounting and appearing are separate: start and stop frame the life of the screen, while the
  // appear and disappear calls can come several times in between as other screens cover it.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // Read before clearing, because the answer must tell whether a selection was open at the time
    // of the press, whatever clearing does to the box.
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.tools.selection.clearSelections();
    // True after a press that has cleared a selection, false when there was none and nothing was
    // done here.
    return isSelecting;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    // searchedText decides between list and hint. searchInput is left out on purpose of this read:
    // using it here would tie the whole view to each keystroke.
    const { screenLayout, vocabularyListState, searchedText, isClipBank } = observableScreen;
    const { selection, bulkMenu, speaker } = screenDelegate.tools;
    // Takes the searched text along to the discover screen. For clips the action is left
    // undefined, as is the speaker of the list.
    const discover = () => navigatorDelegate.push(ScreenName.DISCOVER_SCREEN, { text: searchedText });
    return (
      <Screen testID="SEARCH_SCREEN" observableScreen={observableScreen}>
        <SearchBar observableScreen={observableScreen} screenDelegate={screenDelegate} />
        {searchedText ? (
          <VocabularyList
            testID="SEARCH_LIST"
            screenLayout={screenLayout}
            vocabularyListState={vocabularyListState}
            speaker={isClipBank ? undefined : speaker}
            language={rootStore.setStore.currentSet?.learningLanguageCode}
            showVocabularyDetail={screenDelegate.open}
            showVocabularyActionMenu={screenDelegate.showMenu}
            toggleSelection={selection.toggleSelection}
            refresh={screenDelegate.refreshCurrentList}
            empty={
              <StateView
                testID="NO_RESULTS"
                kind="empty"
                actionText={categoryStrings.findInLibrary}
                onAction={isClipBank ? undefined : discover}
              />
            }
          />
        ) : (
          <StateView
            kind="empty"
            text={isClipBank ? categoryStrings.searchClipTip : categoryStrings.searchTip}
          />
        )}
        <VocabularyBulkActionBar state={vocabularyListState} bulkMenu={bulkMenu} />
      </Screen>
    );
  },
});

interface SearchBarProps {
  /**
   * The bar gets the whole model and not the text, so that searchInput is read inside its own
   * observer. Passing the text as a prop would move that read up into the view.
   */
  observableScreen: ObservableSearchScreen;
  screenDelegate: WordSearchScreenDelegate;
}

/** A view of its own, so that typing does not draw the list again. */
const SearchBar = observer(function SearchBar({ observableScreen, screenDelegate }: SearchBarProps) {
  // The field is controlled: onChangeInput has to store the text at once, since the value shown
  // comes back from the model. Only the search itself may wait.
  return (
    <SearchField
      testID="SEARCH_INPUT"
      label={strings.placeholder_search}
      autoFocus
      value={observableScreen.searchInput}
      onChangeText={screenDelegate.onChangeInput}
      onSubmitEditing={screenDelegate.handleSearchInputEnd}
      style={styles.bar}
    />
  );
});

const styles = StyleSheet.create({ bar: { marginHorizontal: 16, marginVertical: 12 } });
