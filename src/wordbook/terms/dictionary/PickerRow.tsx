import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  right: ReactNode;
  children: ReactNode;
}

/** Something to take, with its buttons at the right. */
export const PickerRow = ({ theme, right, children }: Props) => (
  <View style={[styles.row, { borderTopColor: getPalette(theme).hairline }]}>
    <View style={styles.content}>{children}</View>
    {right}
  </View>
);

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
