/*
 * Renders the choices of a video filter as sections of chips and writes each press straight back
 * to the filter. It keeps no state of its own: observer tracks the filter fields read while the
 * choices are built, so a toggle on the filter renders the chips anew. The sections for topics and
 * viewing status depend on the props, while levels and lengths are shown in any case.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { levels } from "@/core/tables/levels";
import type { ObservableGoCategory } from "@/state/video/ObservableGoCategory";
import { browsingStrings } from "../browsingStrings";
import { getCategoryName } from "../categories/getCategoryName";
import { ChoiceSection } from "./ChoiceSection";
import { describeLength } from "./describeLength";
import type { ObservableVideoFilter } from "./ObservableVideoFilter";

interface Props {
  filter: ObservableVideoFilter;
  /** Left out on the list of one category. */
  categories?: readonly ObservableGoCategory[];
  /** How many videos there are, by level. */
  totals?: Readonly<Record<number, number>>;
  /** Where it is known what the learner has watched. */
  offersStatus?: boolean;
  onAllCategories?(): void;
}

/** Levels, lengths and topics to choose from. */
export const FilterCategory = observer(function FilterCategory(props: Props) {
  // Without categories the empty default hides the topics section. Once totals are given, a level
  // that is missing from them counts as 0 and not as unknown.
  const { filter, categories = [], totals, offersStatus, onAllCategories } = props;
  return (
    <View>
      {categories.length > 0 ? (
        <ChoiceSection
          title={browsingStrings.popularTopics}
          role="checkbox"
          choices={categories.map((category) => ({
            key: `CATEGORY_${category.id}`,
            text: getCategoryName(category),
            isSelected: filter.categories.includes(category.id),
            // Toggling adds the id when it is absent and removes it when present, so several
            // topics can be on at once.
            onPress: () => filter.toggleCategory(category.id),
          }))}
          onAction={onAllCategories}
        />
      ) : null}
      <ChoiceSection
        title={strings.EnglishLevels}
        role="checkbox"
        choices={levels.map(({ id, displayName }) => ({
          key: `LEVEL_${id}`,
          text: totals ? `${displayName} (${totals[id] ?? 0})` : displayName,
          isSelected: filter.difficulties.includes(id),
          onPress: () => filter.toggleLevel(id),
        }))}
      />
      <ChoiceSection
        title={browsingStrings.length}
        role="radio"
        choices={constants.durList.map((row) => ({
          key: `LENGTH_${row.id}`,
          text: describeLength(row),
          isSelected: filter.duration === row.id,
          // Sets and does not toggle: pressing the selected length again leaves it selected, so
          // one row stays chosen, as a radio group needs.
          onPress: () => filter.setDuration(row.id),
        }))}
      />
      {offersStatus ? (
        <ChoiceSection
          title={browsingStrings.viewingStatus}
          role="checkbox"
          choices={constants.viewingStatus.map(({ key, status }) => ({
            key: `STATUS_${key}`,
            text: strings[key],
            isSelected: filter.statuses.includes(status),
            onPress: () => filter.toggleStatus(status),
          }))}
        />
      ) : null}
    </View>
  );
});
