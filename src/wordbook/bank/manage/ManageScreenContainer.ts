/*
 * Wires the management screen together: its parameters, model, delegates, top bar, view and
 * lifecycle hooks. The model is built from the passed parameters, and the delegates are then built
 * around its one category list state. That shared state is how fetching, selecting, the top bar
 * and the view stay in step. The lifecycle hooks only forward to the delegates.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { ClipBookListDelegate } from "../../library/ClipBookListDelegate";
import { BankScreenFactory } from "../BankScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { CategoryBulkActionMenuDelegate } from "../menus/CategoryBulkActionMenuDelegate";
import { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import { ManageScreen } from "./ManageScreen";
import { ManageScreenDelegate } from "./ManageScreenDelegate";
import { ManageScreenIds as Ids } from "./ManageScreenIds";
import { ObservableManageScreen } from "./ObservableManageScreen";

/**
 * Both are optional, so the screen can be opened with an empty object.
 */
interface Params {
  /** The clip books in place of the word books. */
  isClipbank?: boolean;
  /** Of the words to list first; those being learned when not given. */
  vocabularyStatus?: VocabularyStatus;
}

/**
 * Declaration merging adds this screen's entry to the shared interface, which ties the parameter
 * type to the screen name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MANAGE_SCREEN]: Params;
  }
}

/**
 * The same icon name serves the light and the dark theme. The label is not a constructor argument,
 * so it is set afterwards.
 */
const createButton = (testID: Ids, icon: "search" | "plus", label: string, onPress: () => void) => {
  const button = new ObservableTopBarButton(testID, null, null, onPress, { light: icon, dark: icon });
  button.label = label;
  return button;
};

export const ManageScreenContainer = defineScreen({
  name: ScreenName.MANAGE_SCREEN,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.MANAGE_SCREEN, { testID: Ids.TOP_BAR }),
  factory: BankScreenFactory,
  model: ({ componentId, passedProps }) =>
    new ObservableManageScreen(componentId, passedProps.isClipbank, passedProps.vocabularyStatus),
  delegate: ({ eventBus, props, screenFactory, observableScreen, navigatorDelegate }) => {
    const { setStore, categoryStore } = props.rootStore;
    // The kind of book is read once here, so the list delegate chosen below stays the same for the
    // life of these delegates.
    const { categoryListState, isClipbank } = observableScreen;
    // It must get the same list state as the list delegate, or it would mark categories that the
    // screen does not show.
    const selection = new CategorySelectionDelegate(categoryListState);
    const menu = screenFactory.createCategoryActionMenuDelegate();
    const screen = new ManageScreenDelegate(
      eventBus,
      observableScreen,
      setStore,
      isClipbank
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
      screenFactory.createWordBookEditDelegate(),
      navigatorDelegate,
    );
    // These names are what the hooks below and the views find on screenDelegate.
    return { screen, selection, bulkMenu };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { isClipbank, categoryListState } = observableScreen;
    // Clearing from the top bar uses the same method as the back handler, so both end the mode and
    // unmark the books.
    const { screen, selection } = screenDelegate;
    return createSelectionTopBar(observer, {
      getTitle: () => (observableScreen.isScrolled ? screen.title : ""),
      back: () => navigatorDelegate.dismissScreen(),
      buttons: [
        createButton(Ids.SEARCH_BTN, "search", strings.placeholder_search, screen.search),
        ...(isClipbank
          ? []
          : [createButton(Ids.ADD_WORD_BOOK_BTN, "plus", strings.Create_Wordbook, screen.goToAddWordBook)]),
      ],
      isSelectionModeOn: categoryListState.isSelectionModeOn,
      getSelectedCount: () => categoryListState.numOfCategoriesSelected,
      clearSelections: selection.clearSelections,
    });
  },
  view: ManageScreen,
  // Fetching begins here and not while the delegates are built, so constructing them has no effect
  // on the list.
  onMount: ({ screenDelegate }) => screenDelegate.screen.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  // While selecting, going back ends the selection and returns true; otherwise it returns false.
  onBack: ({ observableScreen, screenDelegate }) => {
    // Read before clearing, because clearSelections turns the mode off and a later read would give
    // false.
    const isSelecting = observableScreen.categoryListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
