/*
 * Draws a row of bars, each with its value above and its label below. Heights are relative to the
 * given top, and colours come from the theme that the caller passes in.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { getLanguage } from "@/core/strings/currentLanguage";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

/**
 * The label also serves as the React key, so no two bars of a chart may share one.
 */
export interface Bar {
  label: string;
  value: number;
  isToday?: boolean;
}

interface Props {
  theme: Theme;
  bars: readonly Bar[];
  /** The value that a bar of full height has. */
  top: number;
}

const HEIGHT = 120;
/**
 * An empty day still gets a bar of this height, in the outline colour, so that its column does not
 * look missing.
 */
const LEAST = 4;

/** A bar for each day, today's in the accent. */
export function BarChart({ theme, bars, top }: Props) {
  // Heights are cut at both ends. With a top of 50, a value of 20 gives 48, a value of 80 stops at
  // 120, and 0 gives 4. The top has to be above zero, as values are divided by it.
  const { accent, outline, text, secondaryText } = getPalette(theme);
  const quiet = fade(config.styles.primaryColor, theme === Theme.LIGHT ? 0.62 : 0.5);
  return (
    <View style={styles.row}>
      {bars.map(({ label, value, isToday }) => (
        <View key={label} accessible aria-label={`${label}: ${value}`} style={styles.column}>
          <DefaultText kind="small" style={{ color: isToday ? text : secondaryText }}>
            {value > 0 ? value.toLocaleString(getLanguage()) : ""}
          </DefaultText>
          <View
            style={[
              styles.bar,
              {
                height: Math.max(Math.min(value / top, 1) * HEIGHT, LEAST),
                backgroundColor: value === 0 ? outline : isToday ? accent : quiet,
              },
            ]}
          />
          <DefaultText
            kind="small"
            numberOfLines={1}
            style={[{ color: isToday ? text : secondaryText }, isToday ? styles.today : undefined]}
          >
            {label}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", minHeight: HEIGHT / 2 + 40 },
  column: { flex: 1, alignItems: "center", gap: 4 },
  bar: {
    width: "50%",
    maxWidth: 48,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    borderBottomLeftRadius: 2,
    borderBottomRightRadius: 2,
  },
  today: { fontWeight: "700" },
});
