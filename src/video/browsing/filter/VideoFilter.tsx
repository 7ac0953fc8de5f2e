/*
 * Shows topics, levels and lengths as chips that read from and write to a shared video filter.
 * Each list of table rows or categories is turned into choices, which one helper lays out as a
 * titled section. A press changes the filter, and observer then renders the chips with their new
 * selection.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { levels } from "@/core/tables/levels";
import type { ObservableGoCategory } from "@/state/video/ObservableGoCategory";
import { Chip } from "@/ui-framework/controls/Chip";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { browsingStrings } from "../browsingStrings";
import { getNameCat } from "../categories/getNameCat";
import type { ObservableVideoFilter } from "./ObservableVideoFilter";

interface Props {
  theme: Theme;
  filter: ObservableVideoFilter;
  /** Left out on the list of one category. */
  categories?: readonly ObservableGoCategory[];
  onAllCategories?(): void;
}

/**
 * The key serves both as React key and as testID, so it needs a prefix that keeps ids of different
 * sections apart. The remaining fields go to the chip as they are.
 */
interface Choice {
  key: string;
  text: string;
  isSelected: boolean;
  onPress(): void;
}

/** Levels, lengths and topics to choose from. */
export const VideoFilter = observer(function VideoFilter(props: Props) {
  const { theme, filter, categories = [], onAllCategories } = props;
  // Called as a plain function, not used as a component: a component defined inside render would
  // be a new type each time, and React would mount its chips afresh.
  const section = (title: string, role: "radio" | "checkbox", choices: Choice[], onAction?: () => void) => (
    <View style={styles.section}>
      <SectionHeader theme={theme} title={title} onAction={onAction} />
      <View style={styles.chips}>
        {choices.map(({ key, ...choice }) => (
          <Chip key={key} testID={key} theme={theme} role={role} {...choice} />
        ))}
      </View>
    </View>
  );
  return (
    <View>
      {categories.length > 0
        ? section(
            browsingStrings.popularTopics,
            "checkbox",
            categories.map((category) => ({
              key: `CATEGORY_${category.id}`,
              text: getNameCat(category),
              isSelected: filter.categories.includes(category.id),
              onPress: () => filter.toggleCategory(category.id),
            })),
            onAllCategories,
          )
        : null}
      {section(
        strings.EnglishLevels,
        "checkbox",
        levels.map(({ id, displayName }) => ({
          key: `LEVEL_${id}`,
          text: displayName,
          isSelected: filter.difficulties.includes(id),
          onPress: () => filter.toggleLevel(id),
        })),
      )}
      {section(
        browsingStrings.length,
        "radio",
        constants.durList.map((row) => ({
          key: `LENGTH_${row.id}`,
          text: describeLength("arr" in row ? row.arr : []),
          isSelected: filter.duration === row.id,
          // A single id is replaced here, whereas levels and topics are toggled in and out of a
          // list.
          onPress: () => filter.setDuration(row.id),
        })),
      )}
    </View>
  );
});

/**
 * Takes the bounds in minutes: [] gives any length, [20] longer than 20, [0, 5] up to 5 and [5,
 * 20] between the two.
 */
function describeLength([from, to]: readonly number[]): string {
  // The missing lower bound has to be tested before the upper one, since an empty range lacks both
  // and would otherwise be named as longer.
  if (from === undefined) return browsingStrings.anyLength;
  if (to === undefined) return formatString(browsingStrings.longer, from);
  return from === 0
    ? formatString(browsingStrings.upTo, to)
    : formatString(browsingStrings.between, from, to);
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingBottom: 24 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
