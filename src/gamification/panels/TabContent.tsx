/*
 * Puts its children in a padded, rounded row, spaced evenly, on the palette's success tint, so
 * that the ground follows the theme.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Figures side by side on a green ground. */
export function TabContent({ children }: { children: ReactNode }) {
  const { successTint } = usePalette();
  return <View style={[styles.row, { backgroundColor: successTint }]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-evenly", borderRadius: 10, padding: 12, gap: 8 },
});
