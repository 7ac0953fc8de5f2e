/*
 * Puts the search screen together from delegates made by a screen factory. The factory's term
 * delegates, the search delegate, a speaker and the set menu are merged into one object, which the
 * lifecycle hooks, the top bar and the view then receive as screenDelegate. The list state of the
 * model ties them together, since selection, search and title count all refer to it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { CategoryScreenFactory } from "../CategoryScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { ObservableSearchScreen } from "./ObservableSearchScreen";
import { SearchScreen } from "./SearchScreen";
import { WordSearchScreenDelegate } from "./WordSearchScreenDelegate";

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
  // Called with the open screen, after the model exists, as the list state and isClipBank are read
  // from it.
  delegate: ({ eventBus, props, screenFactory, observableScreen, rootStore, navigatorDelegate }) => {
    // Made first, because the search delegate below needs the selection that comes out of it.
    const terms = screenFactory.createTermDelegates(
      observableScreen.vocabularyListState,
      observableScreen.isClipBank,
    );
    // The term delegates are spread at the top level, so their selection is reached as
    // screenDelegate.selection, while the search delegate sits one level down under screen. The
    // later keys win if a name occurs twice.
    return {
      ...terms,
      screen: new WordSearchScreenDelegate(eventBus, observableScreen, rootStore.setStore, terms.selection),
      speaker: createTermSpeaker(props, screenFactory),
      setMenu: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
    };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    // The box is passed on unread, so that the top bar can follow it.
    const { isSelectionModeOn } = observableScreen.vocabularyListState;
    const { setMenu, selection } = screenDelegate;
    const chooseSet = new ObservableTopBarButton({
      testID: "SHOW_SET_SELECTION_MENU_BTN",
      icon: "globe",
      label: strings.changeTargetLanguage,
      onPress: () => setMenu.showActiveSetsForSetSelection(),
    });
    // The button for changing the set is left out for clips, which are searched across all clip
    // books.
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
  // The hooks go one level down, to the search delegate, and not to the merged object.
  onMount: ({ screenDelegate }) => screenDelegate.screen.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.screen.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // The value is taken before the selection is cleared, so the result still says whether this
    // press had something to clear.
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
