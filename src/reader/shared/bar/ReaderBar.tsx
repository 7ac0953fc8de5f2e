import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";

export const READER_BAR = { height: 64, maxWidth: 480 };

/** The row of tools at the bottom of a reader, where the thumb reaches. */
export function ReaderBar({ theme, children }: { theme: Theme; children: ReactNode }) {
  return (
    <View testID="READER_BOTTOM_BAR" style={[styles.bar, { borderTopColor: getPalette(theme).hairline }]}>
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
