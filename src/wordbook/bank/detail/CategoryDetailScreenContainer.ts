/*
 * Wires the word book screen together: the passed category becomes an observable model, delegates
 * are built around that model, and the top bar and view are given both. The list state inside the
 * model is the shared piece, used by the term delegates, the title bar and the back handling.
 * Mounting starts the screen delegate, appearing and disappearing are passed on to it, and
 * unmounting stops it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { BankScreenFactory } from "../BankScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import type { VocabularyFilter } from "../terms/vocabularyFilters";
import { CategoryDetailScreen } from "./CategoryDetailScreen";
import { CategoryDetailScreenDelegate } from "./CategoryDetailScreenDelegate";
import { CategoryDetailScreenIds as Ids } from "./CategoryDetailScreenIds";
import { ObservableCategoryDetailScreen } from "./ObservableCategoryDetailScreen";

interface Params {
  category: ObservableCategory;
  isClipbank?: boolean;
  /** Which terms to show first; the active ones when not given. */
  filter?: VocabularyFilter;
}

/**
 * Merges this screen's parameters into the shared interface under its name, so the type checker
 * knows what must be passed to open it. The key has to be the same screen name that is given to
 * defineScreen below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_DETAIL_SCREEN]: Params;
  }
}

export const CategoryDetailScreenContainer = defineScreen({
  name: ScreenName.CATEGORY_DETAIL_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.CATEGORY_DETAIL_SCREEN, {
    testID: Ids.TOP_BAR,
  }),
  factory: BankScreenFactory,
  model: ({ componentId, passedProps: { category, isClipbank, filter } }) =>
    new ObservableCategoryDetailScreen(componentId, category, isClipbank, filter),
  delegate: ({ eventBus, props, screenFactory, observableScreen, navigatorDelegate }) => {
    // All three are created for one list state. The selection delegate also goes to the screen
    // delegate, which must drop the selection when a search, filter or sort order changes the
    // list.
    const { selection, bulkMenu, termMenu } = screenFactory.createTermDelegates(
      observableScreen.vocabularyListState,
      observableScreen.isClipbank,
    );
    const screen = new CategoryDetailScreenDelegate(
      eventBus,
      observableScreen,
      props.rootStore.setStore,
      screenFactory.createCategoryActionMenuDelegate(),
      termMenu,
      selection,
      navigatorDelegate,
      props.openClip,
    );
    // These keys must match the Delegates type of the view, and the top bar and the life cycle
    // steps below reach the delegates through them.
    return { screen, selection, bulkMenu, speaker: createTermSpeaker(props, eventBus, screenFactory) };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { category, vocabularyListState } = observableScreen;
    const more = new ObservableTopBarButton(
      Ids.SHOW_CATEGORY_ACTION_MENU_BTN,
      null,
      null,
      screenDelegate.screen.showCategoryActionMenu,
      { light: "more-vertical", dark: "more-vertical" },
    );
    // The button is made with an icon and no text, so its label is set separately.
    more.label = strings.Action;
    return createSelectionTopBar(observer, {
      // Title and count are passed as functions, so the bar reads the present values when it calls
      // them. A renamed book would otherwise keep the name it had when the screen opened.
      getTitle: () => category.categoryName,
      back: () => navigatorDelegate.dismissScreen(),
      buttons: [more],
      isSelectionModeOn: vocabularyListState.isSelectionModeOn,
      getSelectedCount: () => vocabularyListState.numOfVocabularySelected,
      clearSelections: screenDelegate.selection.clearSelections,
    });
  },
  view: CategoryDetailScreen,
  // The delegate gets the screen's observer here to register its reaction to a renamed book; this
  // call also loads the first list.
  onMount: ({ screenDelegate, observer }) => screenDelegate.screen.start(observer),
  onUnmount: ({ screenDelegate }) => screenDelegate.screen.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  // While terms are being selected, back only ends the selection and returns true, so the learner
  // stays in the book. Otherwise it returns false and does nothing itself. The mode is read before
  // clearing, because clearing may change it and the result must tell what was the case at the
  // press.
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
