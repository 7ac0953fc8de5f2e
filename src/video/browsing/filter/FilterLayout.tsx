/*
 * Draws the bar that opens the filter and sums up its levels, length and viewing status. The
 * parent owns isOpen and changes it through goToFilterTab; here it only picks the chevron and the
 * expanded state. The summary is worked out from the filter on each render, and observer repeats
 * that when a field it read changes.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { describeLength } from "./describeLength";
import type { ObservableVideoFilter } from "./ObservableVideoFilter";

interface Props {
  filter: ObservableVideoFilter;
  isOpen: boolean;
  goToFilterTab(): void;
}

/** Opens the filter, and tells what it is set to while it is closed. */
export const FilterLayout = observer(function FilterLayout({ filter, isOpen, goToFilterTab }: Props) {
  const { text, accentText, note, hairline } = usePalette();
  // The first length row means any length, so slice(1) keeps it out of the summary. With two
  // levels and one status set, the parts join to "(2) · " and the name of the status; with nothing
  // set, "(0)" remains.
  const others = [
    ...constants.durList
      .slice(1)
      .filter(({ id }) => id === filter.duration)
      .map(describeLength),
    ...constants.viewingStatus
      .filter(({ status }) => filter.statuses.includes(status))
      .map(({ key }) => strings[key]),
  ];
  return (
    <Touchable
      testID="FILTER_BTN"
      aria-expanded={isOpen}
      style={[styles.bar, { borderBottomColor: hairline }]}
      onPress={goToFilterTab}
    >
      <Feather name="filter" size={20} color={accentText} />
      <DefaultText kind="label" style={[styles.text, { color: text }]}>
        {`${strings.EnglishLevels} `}
        <DefaultText kind="label" style={{ color: accentText }}>
          {[`(${filter.difficulties.length})`, ...others].join(" · ")}
        </DefaultText>
      </DefaultText>
      <Feather name={isOpen ? "chevron-up" : "chevron-down"} size={20} color={note} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginBottom: 16,
    borderBottomWidth: 1,
  },
  text: { flex: 1 },
});
