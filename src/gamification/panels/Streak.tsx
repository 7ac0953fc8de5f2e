import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  title: string;
  number: number;
  /** What is counted, where the title doesn't say it. */
  unit?: string;
  /** Below the figure. An empty one keeps its place, so that two figures stand side by side. */
  note?: string;
}

/** One figure: what it tells, and how many. */
export function Streak({ title, number, unit, note }: Props) {
  const { text, secondaryText, success } = usePalette();
  return (
    <View accessible style={styles.column}>
      <DefaultText kind="label" numberOfLines={2} style={[styles.text, { color: text }]}>
        {title}
      </DefaultText>
      <View style={styles.figure}>
        <DefaultText style={[styles.number, { color: success }]}>{formatNumber(number)}</DefaultText>
        {unit ? (
          <DefaultText kind="label" style={{ color: success }}>
            {unit}
          </DefaultText>
        ) : null}
      </View>
      {note === undefined ? null : (
        <DefaultText kind="note" style={[styles.text, styles.note, { color: secondaryText }]}>
          {note}
        </DefaultText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: "center", justifyContent: "space-between" },
  text: { textAlign: "center" },
  figure: { flexDirection: "row", alignItems: "baseline", gap: 4 },
  number: { fontSize: 34, lineHeight: 42, fontWeight: "800" },
  note: { minHeight: 20 },
});
