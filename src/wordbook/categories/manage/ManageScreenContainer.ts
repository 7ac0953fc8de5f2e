/*
 * Wires up the book list screen: it creates the model, the delegates that work on it, the top bar
 * and the lifecycle hooks, and leaves the drawing to ManageScreen. The delegate callback returns
 * three parts, and the later callbacks pick theirs by name: the hooks call the screen part, while
 * clearing goes to the selection. The list delegate and the selection are given the same
 * categoryListState, so both work on the same books.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { ClipBookListDelegate } from "../../library/ClipBookListDelegate";
import { CategoryScreenFactory } from "../CategoryScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { CategoryBulkActionMenuDelegate } from "../menus/CategoryBulkActionMenuDelegate";
import { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import { ManageScreen } from "./ManageScreen";
import { ManageScreenDelegate } from "./ManageScreenDelegate";
import { ObservableManageScreen } from "./ObservableManageScreen";

interface Params {
  /** The clip books in place of the word books. */
  isClipBank?: boolean;
  /** Of the words to list first; those being learned when not given. */
  vocabularyStatus?: VocabularyStatus;
}

/**
 * The computed key ties the parameters to the enum member, so renaming the screen in the enum
 * needs no change of a string here.
 */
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
  // Both values may be undefined; the model then falls back to word books and active words.
  model: ({ passedProps }) =>
    new ObservableManageScreen(passedProps.isClipBank, passedProps.vocabularyStatus),
  // The selection is made first because later objects need it. Bulk menu, top bar and back
  // handling all get this one object, so a bulk action applies to the books that the others count
  // and clear.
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
    // These keys have to agree with the Delegates interface in ManageScreenProps.
    return { screen, selection, bulkMenu };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    // isClipBank is fixed for the life of the model, so the set of buttons can be settled once.
    // The selection mode can change and is therefore passed on as an observable.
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
  // Returns true when there was a selection mode to end and false otherwise. The mode has to be
  // read before clearing, which may switch it off.
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.categoryListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
