/*
 * Defines the category detail screen as a container whose delegate step builds several delegates
 * around one vocabularyListState. They are returned as a bundle: the hooks reach the screen's own
 * delegate through screenDelegate.screen, and the selection lies beside it. That selection is the
 * same object the screen delegate was given, so clearing it from the top bar, from Back or from
 * the delegate comes to the same.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { CategoryScreenFactory } from "../CategoryScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import type { VocabularyFilter } from "../terms/vocabularyFilters";
import { CategoryDetailScreen } from "./CategoryDetailScreen";
import { CategoryDetailScreenDelegate } from "./CategoryDetailScreenDelegate";
import { ObservableCategoryDetailScreen } from "./ObservableCategoryDetailScreen";

interface Params {
  category: ObservableCategory;
  isClipBank?: boolean;
  /** Which terms to show first; the active ones when not given. */
  filter?: VocabularyFilter;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_DETAIL_SCREEN]: Params;
  }
}

export const CategoryDetailScreenContainer = defineScreen({
  name: ScreenName.CATEGORY_DETAIL_SCREEN,
  topBarID: "CATEGORY_DETAIL_TOP_BAR",
  factory: CategoryScreenFactory,
  model: ({ passedProps: { category, isClipBank, filter } }) =>
    new ObservableCategoryDetailScreen(category, isClipBank, filter),
  // createTermDelegates has to run first, because the screen delegate takes the term menu and the
  // selection from its result.
  delegate: ({ eventBus, props, screenFactory, observableScreen, navigatorDelegate, rootStore }) => {
    const { selection, bulkMenu, termMenu } = screenFactory.createTermDelegates(
      observableScreen.vocabularyListState,
      observableScreen.isClipBank,
    );
    const screen = new CategoryDetailScreenDelegate(
      eventBus,
      observableScreen,
      rootStore.setStore,
      screenFactory.createCategoryActionMenuDelegate(),
      termMenu,
      selection,
      navigatorDelegate,
      props.openClip,
    );
    return { screen, selection, bulkMenu, speaker: createTermSpeaker(props, screenFactory) };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { category, vocabularyListState } = observableScreen;
    const more = new ObservableTopBarButton({
      testID: "SHOW_CATEGORY_ACTION_MENU_BTN",
      icon: "more-vertical",
      label: strings.Action,
      onPress: screenDelegate.screen.showCategoryActionMenu,
    });
    // The title and count are functions and the selection mode is the observable itself, so the
    // bar can follow changes made after it was built.
    return createSelectionTopBar(observer, {
      getTitle: () => category.categoryName,
      back: () => navigatorDelegate.dismissScreen(),
      buttons: [more],
      isSelectionModeOn: vocabularyListState.isSelectionModeOn,
      getSelectedCount: () => vocabularyListState.numOfVocabularySelected,
      clearSelections: screenDelegate.selection.clearSelections,
    });
  },
  view: CategoryDetailScreen,
  onMount: ({ screenDelegate, observer }) => screenDelegate.screen.start(observer),
  onUnmount: ({ screenDelegate }) => screenDelegate.screen.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  // Back gives up a selection first. The flag is read before clearing, since reading it afterwards
  // would no longer tell whether there was one.
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
