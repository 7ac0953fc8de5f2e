/*
 * Draws a small bar for each fluency of a term, filled by its percentage, and gives them one
 * spoken label together.
 */
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { TermFluencyFactory } from "../../terms/TermFluencyFactory";
import { categoryStrings } from "../categoryStrings";

interface Props {
  vocabulary: ObservableVocabulary;
}

/** How well a term is known by listening, reading and writing. */
export function FluencyBars({ vocabulary }: Props) {
  const { outline } = usePalette();
  const bars = TermFluencyFactory.createAll(vocabulary);
  // Rounded for the label alone, in the order of the bars: 66.6 is read out as 67 but still fills
  // 66.6% of its bar.
  const values = bars.map(({ value }) => Math.round(value));
  return (
    <View
      accessible
      role="img"
      aria-label={formatString(categoryStrings.fluency, ...values)}
      style={styles.bars}
    >
      {bars.map(({ testID, tintColor, value }) => (
        <View key={testID} style={[styles.bar, { backgroundColor: outline }]}>
          <View style={[styles.filled, { backgroundColor: tintColor, width: `${value}%` }]} />
        </View>
      ))}
    </View>
  );
}

/**
 * A bar is 14 wide, so a value of 50 fills 7 of it; the hidden overflow clips the fill to the
 * rounded ends.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: "row", gap: 3 },
  bar: { width: 14, height: 4, borderRadius: 2, overflow: "hidden" },
  filled: { height: 4, borderRadius: 2 },
});
