/*
 * Draws a switch whose state is shown by a word, by colours and by the side on which the circle
 * stands. It keeps no state: a press calls `onSelect`, and the picture changes only when the owner
 * passes another `isSelected`. With a `shortText` the title is left out and the short word stands
 * in the bar in both states.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  /** Stands before the switch, which says whether it is on. */
  text: string;
  /** Stands in the switch itself, on and off, where there is no room for the text. */
  shortText?: string;
  /**
   * Also given to screen readers as `aria-checked`, so that they hear the same state that is
   * drawn.
   */
  isSelected: boolean;
  /** The row keeps its state until its owner changes it. */
  onSelect(): void;
}

/**
 * The bar is at least twice as wide as it is high, 48, and its side padding is (24 - 16) / 2 = 4,
 * which equals the gap above and below the circle.
 */
const HEIGHT = 24;
const CIRCLE = 16;

/** A small switch that says its state in words. Settings use `SwitchRow`. */
export function SwitchOption({ testID, text, shortText, isSelected, onSelect }: Props) {
  const palette = usePalette();
  // `text` remains the accessible label when `shortText` hides the title, so the switch still has
  // its full name for a screen reader.
  return (
    <Touchable
      testID={testID}
      role="switch"
      aria-checked={isSelected}
      aria-label={text}
      style={[styles.row, shortText ? undefined : styles.titled]}
      onPress={() => onSelect()}
    >
      {shortText ? null : (
        <DefaultText style={[styles.title, { color: isSelected ? palette.accentText : palette.text }]}>
          {text}
        </DefaultText>
      )}
      <View
        style={[
          styles.bar,
          shortText ? undefined : styles.wide,
          isSelected ? undefined : styles.off,
          { backgroundColor: isSelected ? paint.accent : palette.quiet },
        ]}
      >
        <DefaultText
          maxFontSizeMultiplier={1}
          style={[styles.state, { color: isSelected ? paint.white : palette.secondaryText }]}
        >
          {shortText ?? (isSelected ? strings.on : strings.off)}
        </DefaultText>
        <View style={[styles.circle, { backgroundColor: isSelected ? paint.white : palette.note }]} />
      </View>
    </Touchable>
  );
}

/**
 * Later styles win: `titled` raises the row from 44 to 52, and `wide` the bar from 48 to 52. The
 * circle is the last child, so it stands at the right when on; `off` reverses the row and brings
 * it to the left without a change in the order of the children.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
  },
  titled: { minHeight: 52, paddingHorizontal: 16 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 20 },
  bar: {
    height: HEIGHT,
    minWidth: 2 * HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: (HEIGHT - CIRCLE) / 2,
    borderRadius: 30,
  },
  wide: { minWidth: 52 },
  off: { flexDirection: "row-reverse" },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  state: { fontSize: 10, lineHeight: 14, fontWeight: "600", paddingHorizontal: 4 },
});
