/*
 * Shows the levels and topics of a feed as two groups of checkboxes, with a button that chooses or
 * clears everything. The model holds the chosen ids in observable sets, and the delegate changes
 * them when a choice is tapped. The top bar follows the same sets through isSelectAll. Nothing is
 * handed to the opener while choices are tapped; the back button does that through the delegate's
 * goBack.
 */
import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { levels } from "@/core/tables/levels";
import { getListMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { browsingStrings } from "../../browsing/browsingStrings";
import { getCategoryName } from "../../browsing/categories/getCategoryName";
import { ChoiceSection } from "../../browsing/filter/ChoiceSection";
import { MaterialFilterScreenDelegate, ObservableMaterialFilterScreen } from "./MaterialFilterScreenDelegate";

/** The topics and levels of a feed. */
export const MaterialFilterScreenContainer = defineScreen({
  name: ScreenName.MATERIAL_FILTER_SCREEN,
  model: ({ passedProps }) => new ObservableMaterialFilterScreen(passedProps),
  delegate: (screen) => new MaterialFilterScreenDelegate(screen),
  topBar: ({ observer, observableScreen, passedProps, screenDelegate }) => {
    // Created without a text, which the autorun below supplies. The handler can be passed bare
    // because it is an arrow function that keeps its delegate.
    const all = new ObservableTopBarButton({ testID: "CHOOSE_ALL", onPress: screenDelegate.chooseAll });
    // Keeps the label in step with what the next tap will do: with everything chosen it offers the
    // reset, and unchecking a single topic turns it back to choosing all.
    observer.autorun(() => {
      // Has to be read outside the action below. MobX does not track reads within an action, so
      // there the autorun would not notice later changes of isSelectAll.
      const text = observableScreen.isSelectAll ? strings.resetFilter : strings.chooseAll;
      // Changes the button's observable text inside an action, as MobX expects of writes made in a
      // reaction.
      runInAction(() => {
        all.text = text;
      });
    });
    return new ObservableTitleTopBar({
      title: passedProps.title ?? strings.videoFilter,
      left: createBackButton(screenDelegate.goBack),
      right: all,
    });
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // The two selections are live sets, and the has calls below decide which boxes are checked. A
    // chosen id that is not among the categories has no box here but stays in the set.
    const { categories, selectedCategories, selectedLevels, screenLayout } = observableScreen;
    return (
      <Screen
        testID="MATERIAL_FILTER_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView
          contentContainerStyle={{ paddingHorizontal: getListMargin(screenLayout.width), paddingTop: 16 }}
        >
          <ChoiceSection
            title={strings.EnglishLevels}
            role="checkbox"
            choices={levels.map(({ id, displayName }) => ({
              key: `LEVEL_${id}`,
              text: displayName,
              isSelected: selectedLevels.has(id),
              onPress: () => screenDelegate.chooseLevel(id),
            }))}
          />
          <ChoiceSection
            title={browsingStrings.popularTopics}
            role="checkbox"
            choices={categories.map((category) => ({
              key: `CATEGORY_${category.id}`,
              text: getCategoryName(category),
              isSelected: selectedCategories.has(category.id),
              onPress: () => screenDelegate.chooseCategory(category.id),
            }))}
          />
        </PageScrollView>
      </Screen>
    );
  },
});
