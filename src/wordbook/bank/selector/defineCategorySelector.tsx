/*
 * Defines a screen for choosing a word book, in one of two variants picked by the screen name. The
 * form delegate and the screen delegate work on the same model, so what is chosen in the form
 * decides whether the button in the top bar can be pressed. Pressing it runs the save of the
 * screen delegate, which was given the callback of whoever opened the screen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CategoryFormDelegate } from "./CategoryFormDelegate";
import { CategorySelectorScreen } from "./CategorySelectorScreen";
import { CategorySelectorScreenDelegate, type OnSelectCategory } from "./CategorySelectorScreenDelegate";
import { CategorySelectorScreenIds as Ids } from "./CategorySelectorScreenIds";
import { ObservableCategorySelectorScreen } from "./ObservableCategorySelectorScreen";

interface SelectorParams {
  screenTitle?: string;
  /**
   * Seeds the form when the screen is created; without it the form state receives undefined.
   */
  initialCategoryName?: string;
  /** Called once the screen has closed. An empty name stands for all word books. */
  onSelect: OnSelectCategory;
}

/**
 * Both names take the same parameters, so a caller can switch screens without changing what it
 * passes.
 */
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
  // The one switch between the variants: it sets the button's text, whether an empty choice may be
  // confirmed, and whether all books can be chosen.
  const isSelector = name === ScreenName.CATEGORY_SELECTOR_SCREEN;
  return defineScreen({
    name,
    styles: createScreenStyles(SecondaryScreenStyle, name, { testID: Ids.TOP_BAR[name] }),
    model: ({ componentId, passedProps }) =>
      new ObservableCategorySelectorScreen(componentId, name, passedProps.initialCategoryName),
    delegate: ({ eventBus, observer, props, passedProps, observableScreen, navigatorDelegate }) => ({
      form: new CategoryFormDelegate(eventBus, props.rootStore.setStore, observableScreen.categoryFormState),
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
      // The save function is handed over without its object, so it has to stay bound to the screen
      // delegate.
      const done = new ObservableTopBarButton(
        Ids.DONE_BTN[name],
        isSelector ? strings.Done : strings.Save,
        null,
        screenDelegate.screen.save,
      );
      // Follows the chosen name, so Save opens up as soon as there is one, since words cannot be
      // put into a book without a name. The selector's button stays enabled, because there an
      // empty name is a valid choice.
      observer.autorun(() => {
        done.disabled = !isSelector && !observableScreen.categoryFormState.categoryName;
      });
      return new ObservableTitleTopBar(
        passedProps.screenTitle ?? strings.Choose_wordbook,
        createBackButton(() => navigatorDelegate.dismissScreen()),
        done,
      );
    },
    // Suggestions are fetched once the screen is mounted, so the form may first be shown without
    // them.
    onMount: ({ screenDelegate }) => screenDelegate.form.fetchSuggestions(),
    // Leaving out the handler tells the form that this variant has no choice of all books.
    view: ({ observableScreen, screenDelegate }) => (
      <CategorySelectorScreen
        observableScreen={observableScreen}
        formDelegate={screenDelegate.form}
        selectAll={isSelector ? screenDelegate.screen.selectAll : undefined}
      />
    ),
  });
};
