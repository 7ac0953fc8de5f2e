import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { CategoryScreenFactory } from "../CategoryScreenFactory";
import { categoryStrings } from "../categoryStrings";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { openTerm } from "../terms/openTerm";
import { VocabularyBulkActionBar } from "../terms/VocabularyBulkActionBar";
import { VocabularyList } from "../terms/VocabularyList";
import { ObservableSearchScreen } from "./ObservableSearchScreen";
import { WordSearchScreenDelegate } from "./WordSearchScreenDelegate";

type Delegates = ReturnType<CategoryScreenFactory["createTermDelegates"]> & {
  screen: WordSearchScreenDelegate;
  speaker: TermSpeaker;
};
type Props = OpenScreen<object, ObservableSearchScreen, Delegates, CategoryScreenFactory>;

const SearchScreen = observer(function SearchScreen(props: Props) {
  const { props: screenProps, observableScreen, screenDelegate, navigatorDelegate, eventBus } = props;
  const { screen, selection, termMenu, bulkMenu } = screenDelegate;
  const { screenLayout, vocabularyListState, searchedText, isClipBank } = observableScreen;
  const { openClip } = screenProps;
  // They stay the same, or every row would be drawn again for each letter.
  const showMenu = useCallback(
    (vocabulary: ObservableVocabulary) => termMenu.show(vocabulary, isClipBank),
    [termMenu, isClipBank],
  );
  const open = useCallback(
    (vocabulary: ObservableVocabulary) =>
      isClipBank
        ? openClip(vocabulary.toRaw(), eventBus, navigatorDelegate)
        : openTerm(vocabulary, vocabularyListState, navigatorDelegate),
    [isClipBank, openClip, eventBus, vocabularyListState, navigatorDelegate],
  );
  const discover = () => navigatorDelegate.push(ScreenName.DISCOVER_SCREEN, { text: searchedText });
  return (
    <Screen testID="SEARCH_SCREEN" observableScreen={observableScreen}>
      <SearchBar {...props} />
      {searchedText ? (
        <VocabularyList
          testID="SEARCH_LIST"
          screenLayout={screenLayout}
          vocabularyListState={vocabularyListState}
          speaker={isClipBank ? undefined : screenDelegate.speaker}
          language={screenProps.rootStore.setStore.currentSet?.learningLanguageCode}
          showVocabularyDetail={open}
          showVocabularyActionMenu={showMenu}
          toggleSelection={selection.toggleSelection}
          refresh={screen.refreshCurrentList}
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
});

/** A view of its own, so that typing does not draw the list again. */
const SearchBar = observer(function SearchBar({ observableScreen, screenDelegate }: Props) {
  const { screen } = screenDelegate;
  return (
    <SearchField
      testID="SEARCH_INPUT"
      label={strings.placeholder_search}
      autoFocus
      value={observableScreen.searchInput}
      onChangeText={screen.onChangeInput}
      onSubmitEditing={screen.handleSearchInputEnd}
      style={styles.bar}
    />
  );
});

const styles = StyleSheet.create({ bar: { marginHorizontal: 16, marginVertical: 12 } });

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** With `isClipBank`, the clips of all clip books are searched in place of the words. */
    [ScreenName.SEARCH_SCREEN]: { isClipBank?: boolean };
  }
}

export const SearchScreenContainer = defineScreen({
  name: ScreenName.SEARCH_SCREEN,
  topBarID: "SEARCH_TOP_BAR",
  factory: CategoryScreenFactory,
  model: ({ passedProps }) => new ObservableSearchScreen(passedProps.isClipBank),
  delegate: ({ eventBus, props, screenFactory, observableScreen, rootStore, navigatorDelegate }) => {
    const terms = screenFactory.createTermDelegates(
      observableScreen.vocabularyListState,
      observableScreen.isClipBank,
    );
    return {
      ...terms,
      screen: new WordSearchScreenDelegate(eventBus, observableScreen, rootStore.setStore, terms.selection),
      speaker: createTermSpeaker(props, screenFactory),
      setMenu: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
    };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { isSelectionModeOn } = observableScreen.vocabularyListState;
    const { setMenu, selection } = screenDelegate;
    const chooseSet = new ObservableTopBarButton({
      testID: "SHOW_SET_SELECTION_MENU_BTN",
      icon: "globe",
      label: strings.changeTargetLanguage,
      onPress: () => setMenu.showActiveSetsForSetSelection(),
    });
    return createSelectionTopBar(observer, {
      getTitle: () => strings.placeholder_search,
      back: () => navigatorDelegate.dismissScreen(),
      buttons: observableScreen.isClipBank ? [] : [chooseSet],
      isSelectionModeOn,
      getSelectedCount: () => observableScreen.vocabularyListState.numOfVocabularySelected,
      clearSelections: selection.clearSelections,
    });
  },
  view: SearchScreen,
  onMount: ({ screenDelegate }) => screenDelegate.screen.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.screen.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
