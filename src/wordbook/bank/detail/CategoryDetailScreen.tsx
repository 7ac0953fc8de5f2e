/*
 * Draws the terms of one word book or clip book, with a header above the list and the bulk action
 * bar below it. It holds no state of its own: it reads the observable model and passes user
 * actions to the screen, selection and bulk menu delegates. Being an observer, it draws again when
 * an observable value that it read changes. Two conditions shape the layout: whether the book is a
 * clip book, and whether terms are being selected.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import type { BankScreenFactory } from "../BankScreenFactory";
import { bankStrings } from "../bankStrings";
import { SyncingNotice } from "../lists/SyncingNotice";
import { VocabularyBulkActionBar } from "../terms/VocabularyBulkActionBar";
import type { VocabularyBulkActionMenuDelegate } from "../terms/VocabularyBulkActionMenuDelegate";
import { VocabularyList } from "../terms/VocabularyList";
import type { VocabularySelectionDelegate } from "../terms/VocabularySelectionDelegate";
import { CategoryDetailHeader } from "./CategoryDetailHeader";
import type { CategoryDetailScreenDelegate } from "./CategoryDetailScreenDelegate";
import { CategoryDetailScreenIds as Ids } from "./CategoryDetailScreenIds";
import type { ObservableCategoryDetailScreen } from "./ObservableCategoryDetailScreen";

/**
 * The bundle that the container's delegate step returns. The selection and bulk menu delegates
 * work on the same list state that this view draws, so a tap on a term shows up here without
 * further wiring.
 */
interface Delegates {
  screen: CategoryDetailScreenDelegate;
  selection: VocabularySelectionDelegate;
  bulkMenu: VocabularyBulkActionMenuDelegate;
  /**
   * Passed on to the list for word books only; a clip book's list gets undefined even when a
   * speaker exists.
   */
  speaker?: TermSpeaker;
}

type Props = OpenScreen<object, BankScreenFactory, ObservableCategoryDetailScreen, Delegates>;

export const CategoryDetailScreen = observer(function CategoryDetailScreen(props: Props) {
  const { props: screenProps, observableScreen, screenDelegate } = props;
  const { screen, selection, bulkMenu } = screenDelegate;
  const { screenLayout, vocabularyListState, isClipbank } = observableScreen;
  // Helps choose what an empty list says. A clip book comes first and has its own text, searched
  // or not. In a word book, a search without matches says that nothing was found, and an empty
  // search says that there are no words. Only that last case offers to add a word, since adding
  // would not answer a failed search.
  const { textSearch } = vocabularyListState;
  // Reading the box here makes the view draw again when the mode flips. While it is on, the
  // syncing notice and the add button are both left out, so they do not cover terms that the
  // learner wants to tick.
  const isSelecting = vocabularyListState.isSelectionModeOn.get();
  return (
    <Screen testID={Ids.SCREEN} observableScreen={observableScreen}>
      <CategoryDetailHeader observableScreen={observableScreen} screenDelegate={screen} />
      <View style={styles.list}>
        <VocabularyList
          testID={Ids.VOCABULARY_LIST}
          screenLayout={screenLayout}
          vocabularyListState={vocabularyListState}
          speaker={isClipbank ? undefined : screenDelegate.speaker}
          language={screenProps.rootStore.setStore.currentSet?.learningLanguageCode}
          showVocabularyDetail={screen.showVocabularyDetail}
          showVocabularyActionMenu={screen.showVocabularyActionMenu}
          toggleSelection={selection.toggleSelection}
          refresh={screen.refresh}
          empty={
            <StateView
              kind="empty"
              text={
                isClipbank ? strings.emptyClipBank : textSearch ? strings.noResultFound : bankStrings.noWords
              }
              actionText={bankStrings.addWord}
              onAction={isClipbank || textSearch ? undefined : screen.addVocabulary}
            />
          }
        />
        {isSelecting ? null : (
          <>
            <SyncingNotice
              notices={vocabularyListState}
              syncStore={screenProps.rootStore.syncStore}
              refresh={screen.refresh}
            />
            {isClipbank ? null : (
              <View style={styles.add}>
                <IconButton
                  testID={Ids.ADD_VOCABULARY_BTN}
                  kind="stage"
                  size={56}
                  icon="plus"
                  label={bankStrings.addWord}
                  onPress={screen.addVocabulary}
                />
              </View>
            )}
          </>
        )}
      </View>
      <VocabularyBulkActionBar state={vocabularyListState} bulkMenu={bulkMenu} />
    </Screen>
  );
});

/**
 * The add button is placed against the list's own area and not the whole screen, so it stays 16
 * from the bottom of the list, above whatever room the bulk action bar takes. It comes after the
 * list in the tree and is therefore drawn over it.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  add: { position: "absolute", right: 16, bottom: 16 },
});
