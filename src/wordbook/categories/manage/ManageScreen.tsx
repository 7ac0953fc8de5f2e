import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { ClipBookListDelegate } from "../../library/ClipBookListDelegate";
import { CategoryScreenFactory } from "../CategoryScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import { SyncingNotice } from "../lists/SyncingNotice";
import { CategoryBulkActionMenuDelegate } from "../menus/CategoryBulkActionMenuDelegate";
import { CategoryList } from "./CategoryList";
import { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import { ManageScreenDelegate } from "./ManageScreenDelegate";
import type { ManageScreenProps } from "./ManageScreenProps";
import { ObservableManageScreen } from "./ObservableManageScreen";

/** What can be done to the selected word books, while the learner selects. */
const CategoryBulkActionBar = observer(function CategoryBulkActionBar(props: ManageScreenProps) {
  const { observableScreen, screenDelegate } = props;
  const { categoryListState, selectedVocabularyStatus } = observableScreen;
  const { isSelectionModeOn, numOfCategoriesSelected } = categoryListState;
  if (!isSelectionModeOn.get()) return null;
  return (
    <FunctionActionBar
      disabled={numOfCategoriesSelected === 0}
      actions={screenDelegate.bulkMenu}
      status={selectedVocabularyStatus}
    />
  );
});

const ManageScreen = observer(function ManageScreen(props: ManageScreenProps) {
  const { props: screenProps, observableScreen, screenDelegate } = props;
  const { categoryListState } = observableScreen;
  return (
    <Screen testID="MANAGE_SCREEN" observableScreen={observableScreen}>
      <View style={styles.list}>
        <CategoryList {...props} />
        {categoryListState.isSelectionModeOn.get() ? null : (
          <SyncingNotice
            notices={categoryListState}
            syncStore={screenProps.rootStore.syncStore}
            refresh={screenDelegate.screen.refresh}
          />
        )}
      </View>
      <CategoryBulkActionBar {...props} />
    </Screen>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });

interface Params {
  /** The clip books in place of the word books. */
  isClipBank?: boolean;
  /** Of the words to list first; those being learned when not given. */
  vocabularyStatus?: VocabularyStatus;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MANAGE_SCREEN]: Params;
  }
}

const createButton = (testID: string, icon: "search" | "plus", label: string, onPress: () => void) => {
  const button = new ObservableTopBarButton({ testID, icon, label, onPress });
  return button;
};

export const ManageScreenContainer = defineScreen({
  name: ScreenName.MANAGE_SCREEN,
  kind: "page",
  topBarID: "MANAGE_TOP_BAR",
  factory: CategoryScreenFactory,
  model: ({ passedProps }) =>
    new ObservableManageScreen(passedProps.isClipBank, passedProps.vocabularyStatus),
  delegate: ({ eventBus, screenFactory, observableScreen, navigatorDelegate, rootStore }) => {
    const { setStore, categoryStore } = rootStore;
    const { categoryListState, isClipBank } = observableScreen;
    const selection = new CategorySelectionDelegate(categoryListState);
    const menu = screenFactory.createCategoryActionMenuDelegate();
    const screen = new ManageScreenDelegate(
      eventBus,
      observableScreen,
      setStore,
      isClipBank
        ? new ClipBookListDelegate(eventBus, setStore, categoryListState)
        : new CategoryListDelegate(eventBus, setStore, categoryStore, categoryListState),
      selection,
      menu,
      navigatorDelegate,
    );
    const bulkMenu = new CategoryBulkActionMenuDelegate(
      observableScreen,
      setStore,
      selection,
      screenFactory.createActionMenuDelegate(),
      screenFactory.createCategoryEditDelegate(),
      navigatorDelegate,
    );
    return { screen, selection, bulkMenu };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { isClipBank, categoryListState } = observableScreen;
    const { screen, selection } = screenDelegate;
    return createSelectionTopBar(observer, {
      getTitle: () => (observableScreen.isScrolled ? screen.title : ""),
      back: () => navigatorDelegate.dismissScreen(),
      buttons: [
        createButton("SEARCH_BTN", "search", strings.placeholder_search, screen.search),
        ...(isClipBank
          ? []
          : [createButton("ADD_WORD_BOOK_BTN", "plus", strings.Create_Wordbook, screen.goToAddWordBook)]),
      ],
      isSelectionModeOn: categoryListState.isSelectionModeOn,
      getSelectedCount: () => categoryListState.numOfCategoriesSelected,
      clearSelections: selection.clearSelections,
    });
  },
  view: ManageScreen,
  onMount: ({ screenDelegate }) => screenDelegate.screen.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.categoryListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
