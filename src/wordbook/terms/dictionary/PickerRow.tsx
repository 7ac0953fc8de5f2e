/*
 * Lays out one picker row under a thin top border, with the content filling the width that the
 * right-hand node leaves.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  right: ReactNode;
  children: ReactNode;
}

/** Something to take, with its buttons at the right. */
export const PickerRow = ({ right, children }: Props) => {
  // The border colour depends on the palette and is set at render, apart from the fixed styles
  // below.
  const { hairline } = usePalette();
  return (
    <View style={[styles.row, { borderTopColor: hairline }]}>
      <View style={styles.content}>{children}</View>
      {right}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingVertical: 10,
  },
  content: { flex: 1, gap: 4 },
});
