/*
 * Defines the screen that lists word books or clip books, from its parameters to its view. The
 * model is built from the parameters and the delegate from the open screen; top bar, hooks and
 * view then work through these two. Selection mode, kept in categoryListState, steers much of it:
 * while it is on, the bulk actions appear, the sync notice goes, and back clears the selection.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import { SyncingNotice } from "../lists/SyncingNotice";
import { CategoryList } from "./CategoryList";
import { ManageScreenDelegate } from "./ManageScreenDelegate";
import { ObservableManageScreen } from "./ObservableManageScreen";

interface Params {
  /** The clip books in place of the word books. */
  isClipBank?: boolean;
  /** Of the words to list first; those being learned when not given. */
  vocabularyStatus?: VocabularyStatus;
}

/**
 * Adds the entry of this screen to the shared interface by module augmentation, which exists for
 * the type checker only.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MANAGE_SCREEN]: Params;
  }
}

export const ManageScreenContainer = defineScreen({
  name: ScreenName.MANAGE_SCREEN,
  topBarID: "MANAGE_TOP_BAR",
  // A parameter that is left out arrives as undefined, so the defaults of the model's constructor
  // apply.
  model: ({ passedProps }) =>
    new ObservableManageScreen(passedProps.isClipBank, passedProps.vocabularyStatus),
  delegate: (screen) => new ManageScreenDelegate(screen),
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { isClipBank, categoryListState } = observableScreen;
    const search = new ObservableTopBarButton({
      testID: "SEARCH_BTN",
      icon: "search",
      label: strings.placeholder_search,
      onPress: screenDelegate.search,
    });
    const sort = new ObservableTopBarButton({
      testID: "SHOW_CATEGORY_SORT_MENU_BTN",
      icon: "sort",
      label: strings.Sort_by,
      onPress: screenDelegate.showCategorySortMenu,
    });
    const add = new ObservableTopBarButton({
      testID: "ADD_WORD_BOOK_BTN",
      icon: "plus",
      label: strings.Create_Wordbook,
      onPress: screenDelegate.goToAddWordBook,
    });
    return createSelectionTopBar(observer, {
      // Title and count are passed as functions, so they are read when the bar asks for them and
      // not fixed when it is built. The title stays empty as long as the one on the picture can be
      // seen.
      getTitle: () => (observableScreen.isScrolled ? screenDelegate.title : ""),
      back: () => navigatorDelegate.dismissScreen(),
      buttons: isClipBank ? [search, sort] : [search, sort, add],
      isSelectionModeOn: categoryListState.isSelectionModeOn,
      getSelectedCount: () => categoryListState.numOfCategoriesSelected,
      clearSelections: screenDelegate.selection.clearSelections,
    });
  },
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  // The mode is read before the selection is cleared, since the result has to tell how things
  // stood when back was pressed.
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.categoryListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
  view: (screen) => {
    const { observableScreen, screenDelegate, rootStore } = screen;
    const { categoryListState, selectedVocabularyStatus } = observableScreen;
    // The view needs the current value, while the top bar is handed the observable itself. With
    // the mode on and no book selected, the action bar is there but disabled.
    const isSelecting = categoryListState.isSelectionModeOn.get();
    // The picture above the list says it already.
    const isSyncing = rootStore.syncStore.currentState === "SYNCING";
    return (
      <Screen testID="MANAGE_SCREEN" observableScreen={observableScreen}>
        <View style={styles.list}>
          <CategoryList {...screen} />
          {isSelecting || isSyncing ? null : (
            <SyncingNotice
              notices={categoryListState}
              syncStore={rootStore.syncStore}
              refresh={screenDelegate.refresh}
            />
          )}
        </View>
        {isSelecting ? (
          <FunctionActionBar
            disabled={categoryListState.numOfCategoriesSelected === 0}
            actions={screenDelegate.bulkMenu}
            status={selectedVocabularyStatus}
          />
        ) : null}
      </Screen>
    );
  },
});

/**
 * Takes the height that is left, so the list shrinks when the action bar appears below it.
 */
const styles = StyleSheet.create({ list: { flex: 1 } });
