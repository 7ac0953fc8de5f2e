/*
 * Renders one poll answer as a line of text with its percentage and a bar below. It holds no
 * state; the learner's own answer gets an extra text and another bar colour.
 */
import { useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** The answer's number, from 1. */
  index: number;
  /**
   * The bar is pinned to the left, and its right edge is moved in by 100 minus this value, held
   * between 0 and 100. So 30 gives a right of 70%, and 120 gives 0%, a full bar. The text formats
   * the value without that limit.
   */
  percent: number;
  /** The learner's own answer. */
  isActive: boolean;
}

/** One answer of a poll, with its share. */
export function PollItem({ index, percent, isActive }: Props) {
  const { text, secondaryText, quiet } = usePalette();
  // Runs after an item mounts and not on later renders, so a keyboard left open from answering is
  // put away when the results appear.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View accessible style={styles.item}>
      <View style={styles.row}>
        <DefaultText style={[styles.label, { color: text }]}>
          {`${strings.Answer} ${index} `}
          {isActive ? (
            <DefaultText style={{ color: secondaryText }}>{strings.Your_choice}</DefaultText>
          ) : null}
        </DefaultText>
        <DefaultText style={{ color: text }}>{formatPercent(percent)}</DefaultText>
      </View>
      <View style={[styles.track, { backgroundColor: quiet }]}>
        <View
          style={[
            styles.bar,
            {
              right: `${Math.min(Math.max(100 - percent, 0), 100)}%`,
              backgroundColor: isActive ? paint.right : paint.marker,
            },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 6, marginVertical: 12 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  label: { flexShrink: 1, fontWeight: "700" },
  track: { width: "90%", height: 8, borderRadius: 4, overflow: "hidden" },
  bar: { position: "absolute", top: 0, bottom: 0, left: 0, borderRadius: 4 },
});
