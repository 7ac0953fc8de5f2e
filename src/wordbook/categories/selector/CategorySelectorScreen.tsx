/*
 * Defines the two word book selectors from one function, with the screen name deciding how they
 * differ. On mounting, the form delegate fetches the word books into the form state; the view
 * filters them by the search input and marks the chosen one. A tap on a book changes the form
 * state only, and the button in the top bar hands the choice over and closes the screen. The entry
 * for all word books skips that second step and closes at once.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { countTerms } from "../../library/countTerms";
import { categoryStrings } from "../categoryStrings";
import { CategoryOption } from "./CategoryOption";
import {
  CategorySelectorScreenDelegate,
  ObservableCategorySelectorScreen,
  type SelectorParams,
} from "./CategorySelectorScreenDelegate";

/**
 * Both screens take the same parameters, so an opener can pass the same title, first choice and
 * callback to either.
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
const defineCategorySelector = <
  Name extends ScreenName.CATEGORY_SELECTOR_SCREEN | ScreenName.CATEGORIZE_SCREEN,
>(
  name: Name,
) => {
  // The one switch between the two: it sets the test IDs, the button text, whether an empty choice
  // is allowed, whether the choice is remembered and whether the entry for all is shown.
  const isSelector = name === ScreenName.CATEGORY_SELECTOR_SCREEN;
  return defineScreen({
    name,
    topBarID: isSelector ? "CATEGORY_SELECTOR_TOP_BAR" : "CATEGORIZE_TOP_BAR",
    // The initial name is both the first choice and the book that stands first in the list.
    // Without it the choice starts as an empty string.
    model: ({ passedProps }) => new ObservableCategorySelectorScreen(passedProps.initialCategoryName),
    delegate: (screen) => new CategorySelectorScreenDelegate(screen, isSelector),
    topBar: ({ observer, passedProps, observableScreen, navigatorDelegate, screenDelegate }) => {
      const done = new ObservableTopBarButton({
        testID: isSelector ? "DONE_BTN" : "SAVE_BTN",
        text: isSelector ? strings.Done : strings.Save,
        onPress: screenDelegate.save,
      });
      // Runs once now and again whenever the chosen name changes, so the button follows the taps
      // in the list.
      observer.autorun(() => {
        // An empty name is a valid answer for the selector, where it means all word books, so its
        // button stays enabled. Words need a definite book to go to: opened without an initial
        // name, the other screen keeps Save disabled until a book is tapped.
        done.disabled = !isSelector && !observableScreen.categoryFormState.categoryName;
      });
      return new ObservableTitleTopBar({
        title: passedProps.screenTitle ?? strings.Choose_wordbook,
        left: createBackButton(() => navigatorDelegate.dismissScreen()),
        right: done,
      });
    },
    // The same function serves as the action of the StateView below, so a failed fetch can be
    // tried again from there.
    onMount: ({ screenDelegate }) => screenDelegate.form.fetchSuggestions(),
    view: ({ observableScreen, screenDelegate }) => {
      const { form } = screenDelegate;
      // screenName doubles as the test ID of the page, which keeps the two screens apart in tests.
      const { screenLayout, screenName, categoryFormState } = observableScreen;
      // categories tells loading from empty: null shows the fetch state, while an empty array
      // shows the list with its own text. A tap changes categoryName but leaves suggestions as the
      // same array, so the name is also passed as extraData; without it the list could keep its
      // rows and their old marks.
      const { suggestions, categories, categoryName, searchInput } = categoryFormState;
      // Applied to the search field and the list content alike, so that both keep the same edges
      // at any width.
      const margin = { marginHorizontal: getPageMargin(screenLayout.width) };
      // The entry for all is hidden as soon as something is typed, since it is no result of the
      // search. Taps are handled while the keyboard is open; otherwise the first one would just
      // close it.
      return (
        <Screen testID={screenName} observableScreen={observableScreen}>
          <TextField
            testID="CATEGORY_SEARCH_INPUT"
            icon="search"
            label={categoryStrings.findWordBook}
            placeholder={categoryStrings.findWordBook}
            hidesLabel
            autoCorrect={false}
            value={searchInput}
            onChangeText={form.handleInputChange}
            style={[styles.search, margin]}
          />
          {categories ? (
            <PageFlatList
              data={suggestions}
              extraData={categoryName}
              keyExtractor={(category) => category.categoryName}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[styles.list, margin]}
              ListHeaderComponent={
                isSelector && !searchInput ? (
                  <CategoryOption
                    testID="ALL_CATEGORIES_BTN"
                    icon="layers"
                    text={strings.All_categories}
                    onPress={screenDelegate.selectAll}
                  />
                ) : undefined
              }
              ListEmptyComponent={
                <StateView
                  kind="empty"
                  isCompact
                  text={searchInput ? strings.noResultFound : categoryStrings.noWordBooks}
                />
              }
              renderItem={({ item }) => (
                <CategoryOption
                  testID={`SELECT_BTN_BY_CATEGORY_NAME_${item.categoryName}`}
                  cover={item.categoryImage}
                  text={nameWordBook(item.categoryName)}
                  note={countTerms(item.totalCount)}
                  isSelected={item.categoryName === categoryName}
                  onPress={() => form.selectCategory(item.categoryName, item.categoryImage)}
                />
              )}
            />
          ) : (
            <StateView
              state={categoryFormState.fetchSuggestionsState.get()}
              isLocal
              onAction={form.fetchSuggestions}
            />
          )}
        </Screen>
      );
    },
  });
};

/**
 * Called as the module loads; the function reads styles, declared below, only when a view is
 * drawn, so the order does no harm.
 */
export const CategorySelectorScreenContainer = defineCategorySelector(ScreenName.CATEGORY_SELECTOR_SCREEN);
export const CategorizeScreenContainer = defineCategorySelector(ScreenName.CATEGORIZE_SCREEN);

const styles = StyleSheet.create({
  search: { marginVertical: 12 },
  list: { paddingBottom: 24 },
});
