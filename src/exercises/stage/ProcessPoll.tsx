/*
 * Lays a coloured bar and a percent text over the parent's area, the bar's width being the percent
 * itself.
 */
import { StyleSheet, View } from "react-native";
import { formatPercent } from "@/core/text/formatPercent";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  /** From 0 to 100. */
  percent?: number;
  /**
   * Left out, it counts as correct and gives the colour for right answers.
   */
  isCorrect?: boolean;
}

/** The share of a poll, drawn over its answer. */
export function ProcessPoll({ percent = 0, isCorrect = true }: Props) {
  const color = isCorrect ? paint.right : paint.orange;
  // Touches pass through to the answer below, which stays pressable. At 0 the bar is left out, but
  // the text still shows.
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.area]}>
      {percent > 0 ? (
        <View style={[styles.bar, { width: `${percent}%`, backgroundColor: fade(color, 0.8) }]} />
      ) : null}
      <DefaultText kind="label" style={[styles.text, { color }]}>
        {formatPercent(percent)}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: "center", overflow: "hidden" },
  bar: { position: "absolute", top: 0, bottom: 0, left: 0 },
  text: { alignSelf: "flex-end", paddingRight: 16 },
});
