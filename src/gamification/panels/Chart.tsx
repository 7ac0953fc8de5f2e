/*
 * Draws a row of bars with values above and labels below, and optionally a dashed goal line behind
 * them. Bars and line use the same height function, so a bar that just meets the goal ends at the
 * line. The line also has to clear the labels, whose height is known only after layout; it is
 * measured, kept in state, and the line is placed again.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { formatNumber } from "@/core/strings/formatNumber";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";

/**
 * The label is the React key of its column too, so it has to be unique within a chart.
 */
export interface Bar {
  label: string;
  value: number;
  isToday?: boolean;
}

interface Props {
  bars: readonly Bar[];
  /** The value that a bar of full height has. */
  top: number;
  /** Drawn as a dashed line behind the bars. */
  goal?: number;
}

const HEIGHT = 120;
const LEAST = 4;
/**
 * Used both as the columns' gap and in the position of the goal line; the two must stay equal, or
 * the line drifts away from the bars' tops.
 */
const GAP = 4;

/** A bar for each day, today's in the accent. */
export function Chart({ bars, top, goal }: Props) {
  const theme = useTheme();
  const { outline, text, secondaryText } = usePalette();
  const quiet = fade(paint.accent, theme === Theme.LIGHT ? 0.62 : 0.5);
  // Values above the top stop at full height and small ones at LEAST. With a top of 100, 50 gives
  // 60, 130 gives 120, and 0 gives 4.
  const toHeight = (value: number) => Math.max(Math.min(value / top, 1) * HEIGHT, LEAST);
  // Zero until the first label is laid out. Each label reports its height, and setting an equal
  // number again changes nothing.
  const [labelHeight, setLabelHeight] = useState(0);
  // Measured from the row's bottom: label, gap, then bar. With labels 16 high, a goal of 50 and a
  // top of 100, that is 16 + 4 + 60 = 80. The row's minimum height takes this into account, so the
  // line stays inside even when all bars are low.
  const lineAt = goal ? labelHeight + GAP + toHeight(goal) : 0;
  return (
    <View style={[styles.row, { minHeight: Math.max(HEIGHT / 2 + 40, lineAt + GAP) }]}>
      {goal ? (
        <View testID="GOAL_LINE" style={[styles.line, { bottom: lineAt }]}>
          <View style={[styles.dashes, { borderColor: outline }]} />
        </View>
      ) : null}
      {bars.map(({ label, value, isToday }) => (
        <View key={label} accessible aria-label={`${label}: ${formatNumber(value)}`} style={styles.column}>
          <DefaultText kind="small" style={{ color: isToday ? text : secondaryText }}>
            {value > 0 ? formatNumber(value) : ""}
          </DefaultText>
          <View
            style={[
              styles.bar,
              {
                height: toHeight(value),
                backgroundColor: value === 0 ? outline : isToday ? paint.accent : quiet,
              },
            ]}
          />
          <DefaultText
            kind="small"
            numberOfLines={1}
            onLayout={({ nativeEvent }) => setLabelHeight(nativeEvent.layout.height)}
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
  row: { flexDirection: "row", alignItems: "flex-end" },
  // Phones dash a border only when all its sides are alike, so the line is the top of a box that is cut off.
  line: { position: "absolute", left: 0, right: 0, height: 1, overflow: "hidden" },
  dashes: { height: 4, borderWidth: 1, borderStyle: "dashed" },
  column: { flex: 1, alignItems: "center", gap: GAP },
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
