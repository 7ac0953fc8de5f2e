/*
 * Draws three small bars for how well a term is known, and gives the same three numbers as one
 * label to screen readers.
 */
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { bankStrings } from "../bankStrings";

interface Props {
  theme: Theme;
  /** In percent. */
  listening: number;
  reading: number;
  writing: number;
}

/** How well a term is known by listening, reading and writing. */
export function FluencyBars({ theme, listening, reading, writing }: Props) {
  const { outline } = getPalette(theme);
  // The order must match the colours below and the places in the label. A reading value of 66.6
  // becomes 67 and fills 67% of the second bar.
  const values = [listening, reading, writing].map(Math.round);
  return (
    <View accessible role="img" aria-label={formatString(bankStrings.fluency, ...values)} style={styles.bars}>
      {COLORS.map((color, index) => (
        <View key={color} style={[styles.bar, { backgroundColor: outline }]}>
          <View style={[styles.filled, { backgroundColor: color, width: `${values[index] ?? 0}%` }]} />
        </View>
      ))}
    </View>
  );
}

/**
 * The colours also serve as React keys, so they must differ from each other.
 */
const COLORS = ["#3FC7D9", "#F89F43", "#7367F0"];

const styles = StyleSheet.create({
  bars: { flexDirection: "row", gap: 3 },
  bar: { width: 14, height: 4, borderRadius: 2, overflow: "hidden" },
  filled: { height: 4, borderRadius: 2 },
});
