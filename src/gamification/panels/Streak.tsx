import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  title: string;
  date?: string;
  number: number;
}

/** One figure: what it counts, since when, and how many. */
export function Streak({ title, date = "", number }: Props) {
  const { text, secondaryText, success } = usePalette();
  return (
    <View accessible style={styles.column}>
      <DefaultText kind="label" numberOfLines={2} style={[styles.text, { color: text }]}>
        {title}
      </DefaultText>
      <DefaultText kind="note" numberOfLines={1} style={{ color: secondaryText }}>
        {date}
      </DefaultText>
      <DefaultText style={[styles.number, { color: success }]}>{formatNumber(number)}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: "center", justifyContent: "space-between" },
  text: { textAlign: "center" },
  number: { fontSize: 34, lineHeight: 42, fontWeight: "800" },
});
