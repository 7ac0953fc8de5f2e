import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { fade } from "@/core/theme/changeColor";
import { useTheme } from "@/ui-framework/styles/ThemeContext";

const LIGHT_GREEN = "#E2F3E6";
const DARK_GREEN = fade(config.styles.successLime, 0.9);

/** Figures side by side on a green ground. */
export function TabContent({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const backgroundColor = theme === Theme.LIGHT ? LIGHT_GREEN : DARK_GREEN;
  return <View style={[styles.row, { backgroundColor }]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-evenly", borderRadius: 10, padding: 12, gap: 8 },
});
