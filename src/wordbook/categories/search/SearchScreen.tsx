import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import type { CategoryScreenFactory } from "../CategoryScreenFactory";
import { categoryStrings } from "../categoryStrings";
import { openTerm } from "../terms/openTerm";
import { VocabularyBulkActionBar } from "../terms/VocabularyBulkActionBar";
import { VocabularyList } from "../terms/VocabularyList";
import type { ObservableSearchScreen } from "./ObservableSearchScreen";
import type { WordSearchScreenDelegate } from "./WordSearchScreenDelegate";

type Delegates = ReturnType<CategoryScreenFactory["createTermDelegates"]> & {
  screen: WordSearchScreenDelegate;
  speaker: TermSpeaker;
};
type Props = OpenScreen<object, ObservableSearchScreen, Delegates, CategoryScreenFactory>;

export const SearchScreen = observer(function SearchScreen(props: Props) {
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
