/*
 * Puts the search screen together from its model, delegates, top bar and view. The model comes
 * first and carries the list state, which the term delegates, the search delegate and the top bar
 * then share; this is how a selection made in the list reaches the bar. Mounting starts the search
 * delegate and unmounting stops it, while appearing and disappearing are passed on to it in
 * between.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { BankScreenFactory } from "../BankScreenFactory";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { ObservableSearchScreen } from "./ObservableSearchScreen";
import { SearchScreen } from "./SearchScreen";
import { SearchScreenDelegate } from "./SearchScreenDelegate";
import { SearchScreenIds as Ids } from "./SearchScreenIds";

/**
 * Adds this screen to the shared parameter types, so that its name can be pushed with parameters
 * that are checked.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** With `isClipbank`, the clips of all clip books are searched in place of the words. */
    [ScreenName.SEARCH_SCREEN]: { isClipbank?: boolean };
  }
}

export const SearchScreenContainer = defineScreen({
  name: ScreenName.SEARCH_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.SEARCH_SCREEN, { testID: Ids.TOP_BAR }),
  factory: BankScreenFactory,
  model: ({ componentId, passedProps }) => new ObservableSearchScreen(componentId, passedProps.isClipbank),
  delegate: ({ eventBus, props, screenFactory, observableScreen }) => {
    // These delegates must get the list state of this very model, or selecting would act on a list
    // that nobody sees.
    const terms = screenFactory.createTermDelegates(
      observableScreen.vocabularyListState,
      observableScreen.isClipbank,
    );
    return {
      ...terms,
      screen: new SearchScreenDelegate(eventBus, observableScreen, props.rootStore.setStore, terms.selection),
      speaker: createTermSpeaker(props, eventBus, screenFactory),
      setMenu: screenFactory.createSetSelectionMenuDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    // This is the observable box and not its value, so the top bar can follow the mode as it
    // changes.
    const { isSelectionModeOn } = observableScreen.vocabularyListState;
    const { setMenu, selection } = screenDelegate;
    // Offered for words alone; the clip search gets an empty list of buttons.
    const chooseSet = new ObservableTopBarButton(
      Ids.SHOW_SET_SELECTION_MENU_BTN,
      null,
      null,
      () => setMenu.showActiveSetsForSetSelection(),
      { light: "globe", dark: "globe" },
    );
    chooseSet.label = strings.changeTargetLanguage;
    return createSelectionTopBar(observer, {
      getTitle: () => strings.placeholder_search,
      back: () => navigatorDelegate.dismissScreen(),
      buttons: observableScreen.isClipbank ? [] : [chooseSet],
      isSelectionModeOn,
      // A function, so that the number is read anew each time instead of being fixed when the bar
      // is built.
      getSelectedCount: () => observableScreen.vocabularyListState.numOfVocabularySelected,
      clearSelections: selection.clearSelections,
    });
  },
  view: SearchScreen,
  onMount: ({ screenDelegate }) => screenDelegate.screen.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.screen.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  // Going back first ends a running selection and returns true; without one it changes nothing and
  // returns false.
  onBack: ({ observableScreen, screenDelegate }) => {
    // Read before clearing, because clearing may switch the mode off and the return value must
    // tell how things stood before.
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
