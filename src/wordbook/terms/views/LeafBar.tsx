/*
 * Shows the buttons that lead to the previous and the next term, each drawn when its callback is
 * given. The caller decides where the list ends by leaving a callback out.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui-framework/controls/Button";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";

interface Props {
  /** Absent at the first and the last term. */
  showPrevious?: () => void;
  /**
   * Nothing needs to stand in for it when absent, as the previous button sits at the start anyway.
   */
  showNext?: () => void;
}

/** Leads from one term of a list to the next. */
export function LeafBar({ showPrevious, showNext }: Props) {
  const { surface, hairline } = usePalette();
  // The empty view in place of the previous button keeps two children in the bar: with
  // space-between, a single child would move to the start, and the next button would jump to the
  // left at the first term.
  return (
    <View style={[styles.bar, { backgroundColor: surface, borderTopColor: hairline }]}>
      {showPrevious ? (
        <Button
          testID="PREVIOUS_BTN"
          kind="text"
          icon="chevron-left"
          text={termStrings.previous}
          onPress={showPrevious}
        />
      ) : (
        <View />
      )}
      {showNext ? (
        <Button
          testID="NEXT_BTN"
          kind="text"
          icon="chevron-right"
          iconPosition="right"
          text={termStrings.next}
          onPress={showNext}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 8,
    paddingVertical: 6,
  },
});
