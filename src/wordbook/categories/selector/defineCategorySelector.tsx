/*
 * Defines a screen for choosing a word book under one of two screen names, which share their
 * state, delegates and view. The passed name starts the form, the form delegate fetches the
 * suggestions on mount, and the button at the right of the top bar saves through the screen
 * delegate, which holds the caller's onSelect. The screen name decides the button, its test IDs
 * and whether all word books can be chosen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CategoryFormDelegate } from "./CategoryFormDelegate";
import { CategorySelectorScreen } from "./CategorySelectorScreen";
import {
  CategorySelectorScreenDelegate,
  ObservableCategorySelectorScreen,
  type OnSelectCategory,
} from "./CategorySelectorScreenDelegate";

interface SelectorParams {
  /**
   * Without it the top bar shows the general title for choosing a word book.
   */
  screenTitle?: string;
  /**
   * Left out, the form starts with an empty name.
   */
  initialCategoryName?: string;
  /** Called once the screen has closed. An empty name stands for all word books. */
  onSelect: OnSelectCategory;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_SELECTOR_SCREEN]: SelectorParams;
    [ScreenName.CATEGORIZE_SCREEN]: SelectorParams;
  }
}

/**
 * The two screens on which a word book is chosen: the selector for what to practise or to list, which also offers
 * all of them and remembers the choice, and the other for where to put words.
 */
export const defineCategorySelector = <
  Name extends ScreenName.CATEGORY_SELECTOR_SCREEN | ScreenName.CATEGORIZE_SCREEN,
>(
  name: Name,
) => {
  const isSelector = name === ScreenName.CATEGORY_SELECTOR_SCREEN;
  return defineScreen({
    name,
    topBarID: isSelector ? "CATEGORY_SELECTOR_TOP_BAR" : "CATEGORIZE_TOP_BAR",
    model: ({ passedProps }) => new ObservableCategorySelectorScreen(passedProps.initialCategoryName),
    delegate: ({ eventBus, observer, passedProps, observableScreen, navigatorDelegate, rootStore }) => ({
      form: new CategoryFormDelegate(eventBus, rootStore.setStore, observableScreen.categoryFormState),
      screen: new CategorySelectorScreenDelegate(
        eventBus,
        observer,
        observableScreen,
        navigatorDelegate,
        passedProps.onSelect,
        isSelector,
      ),
    }),
    topBar: ({ observer, passedProps, observableScreen, navigatorDelegate, screenDelegate }) => {
      const done = new ObservableTopBarButton({
        testID: isSelector ? "DONE_BTN" : "SAVE_BTN",
        text: isSelector ? strings.Done : strings.Save,
        onPress: screenDelegate.screen.save,
      });
      // On the categorizing screen the button follows the form: an empty name disables it and
      // "Verbs" enables it, since words need a word book to go to. On the selector the first test
      // is already false, so the name is not read and the button stays enabled, as an empty name
      // is a valid choice there.
      observer.autorun(() => {
        done.disabled = !isSelector && !observableScreen.categoryFormState.categoryName;
      });
      return new ObservableTitleTopBar({
        title: passedProps.screenTitle ?? strings.Choose_wordbook,
        left: createBackButton(() => navigatorDelegate.dismissScreen()),
        right: done,
      });
    },
    onMount: ({ screenDelegate }) => screenDelegate.form.fetchSuggestions(),
    view: ({ observableScreen, screenDelegate }) => (
      <CategorySelectorScreen
        observableScreen={observableScreen}
        formDelegate={screenDelegate.form}
        selectAll={isSelector ? screenDelegate.screen.selectAll : undefined}
      />
    ),
  });
};
