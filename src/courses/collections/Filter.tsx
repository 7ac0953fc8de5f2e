/*
 * Shows the levels and topics as checkboxes and keeps no choice of its own: what is ticked comes
 * in through the options. A tap works out the new selection and hands it to setSearchParam at
 * once, so there is nothing left to confirm. The button below merely leads to the list.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import type { ProficiencyLevel } from "@/core/tables/levels";
import type { ObservableGoCategory } from "@/state/video/ObservableGoCategory";
import { Button } from "@/ui-framework/controls/Button";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { browsingStrings } from "@/video/browsing/browsingStrings";
import { catsSortByAlphaName } from "@/video/browsing/categories/catsSortByAlphaName";
import { getCategoryName } from "@/video/browsing/categories/getCategoryName";
import { ChoiceSection } from "@/video/browsing/filter/ChoiceSection";
import { courseStrings } from "../courseStrings";
import type { CollectionSearch } from "./CourseOldScreenDelegate";

interface Props {
  margin: number;
  levels: readonly ProficiencyLevel[];
  categories: readonly ObservableGoCategory[];
  /** What is chosen. */
  options: CollectionSearch;
  /**
   * Takes just the part that changed; the owner merges it with the rest.
   */
  setSearchParam(changes: Partial<CollectionSearch>): void;
  goToSearchTab(): void;
}

/**
 * Answers a new array and leaves the given one alone, so the owner can tell old from new. Toggling
 * 2 in [1, 2] gives [1], and toggling 3 in [1] gives [1, 3]. Items are compared by value for
 * strings and numbers, which is why ids are passed and not objects.
 */
const toggle = <Item,>(items: readonly Item[], item: Item) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

/** Levels and topics to choose from. */
export function Filter(props: Props) {
  const { margin, levels, categories, options, setSearchParam, goToSearchTab } = props;
  const { difficulties } = options;
  // The button sits outside the scrolling part, so it stays in view however long the topics are.
  // Without categories their section is left out, and the levels can still be used.
  return (
    <View style={styles.page}>
      <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
        <ChoiceSection
          title={strings.EnglishLevels}
          role="checkbox"
          choices={levels.map(({ id, displayName }) => ({
            key: `LEVEL_${id}`,
            text: displayName,
            isSelected: difficulties.includes(id),
            // Names the levels alone, so the chosen topics stay as they are.
            onPress: () => setSearchParam({ difficulties: toggle(difficulties, id) }),
          }))}
        />
        {categories.length > 0 ? (
          <ChoiceSection
            title={browsingStrings.popularTopics}
            role="checkbox"
            choices={catsSortByAlphaName(categories).map((category) => ({
              key: `CATEGORY_${category.id}`,
              text: getCategoryName(category),
              isSelected: options.categories.includes(category.id),
              onPress: () => setSearchParam({ categories: toggle(options.categories, category.id) }),
            }))}
          />
        ) : null}
      </PageScrollView>
      <View style={{ paddingHorizontal: margin, paddingVertical: 12 }}>
        <Button
          testID="SHOW_COLLECTIONS_BTN"
          size={ButtonSize.LARGE}
          text={courseStrings.showCollections}
          style={styles.button}
          onPress={goToSearchTab}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: 16 },
  button: { width: "100%", maxWidth: 400, alignSelf: "center" },
});
