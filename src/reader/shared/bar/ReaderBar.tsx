/*
 * Lays out a reader's tools in a centered row under a hairline; which tools stand in it is up to
 * the caller.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/**
 * `height` is the least height of the row, which grows with taller tools, and the hairline above
 * is added to it. On a wide screen the tools stop at `maxWidth` while the line runs across the
 * whole bar.
 */
export const READER_BAR = { height: 64, maxWidth: columnWidths.form };

/** The row of tools at the bottom of a reader, where the thumb reaches. */
export function ReaderBar({ children }: { children: ReactNode }) {
  const { hairline } = usePalette();
  return (
    <View testID="READER_BOTTOM_BAR" style={[styles.bar, { borderTopColor: hairline }]}>
      <View style={styles.tools}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: "center", borderTopWidth: StyleSheet.hairlineWidth },
  tools: {
    width: "100%",
    maxWidth: READER_BAR.maxWidth,
    minHeight: READER_BAR.height,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    paddingHorizontal: 8,
  },
});
