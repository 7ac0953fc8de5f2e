/*
 * Draws one line of a legend: a coloured square, a name that fills the free width, and the time at
 * the far end.
 */
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { formatTimeToHour } from "./formatTimeToHour";

interface Props {
  /**
   * Its first letter is raised for display, so "reading" shows as "Reading". An empty text stays
   * empty.
   */
  text: string;
  /** In seconds. */
  amount: number;
  /**
   * Has to be the colour that the bar uses for the same part, or the legend misleads.
   */
  iconColor: string;
}

/** What a colour of the study-time bar stands for. */
export function StudyTimeLegendRow({ text, amount, iconColor }: Props) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <View style={[styles.square, { backgroundColor: iconColor }]} />
      <DefaultText kind="translation" style={[styles.text, { color: palette.secondaryText }]}>
        {text.charAt(0).toUpperCase() + text.slice(1)}
      </DefaultText>
      <DefaultText kind="label" style={{ color: palette.text }}>
        {formatTimeToHour(amount)}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  square: { width: 12, height: 12, borderRadius: 4 },
  text: { flex: 1 },
});
