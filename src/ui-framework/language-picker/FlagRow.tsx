/*
 * Draws one row with a flag, a name, an optional note and whatever the caller puts at its right
 * end. The pressable part receives the remaining press and accessibility props, and an extra
 * button stands beside it, not within it, so that pressing the button does not press the row.
 */
import type { ReactNode } from "react";
import { type PressableProps, StyleSheet, View } from "react-native";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "../controls/DefaultText";
import { getFlag } from "../controls/getFlag";
import { Touchable } from "../controls/Touchable";
import { usePalette } from "../styles/ThemeContext";

/**
 * The row sets its own style, and its children are plain nodes instead of the function that a
 * pressable also accepts, hence the props left out.
 */
interface Props extends Omit<PressableProps, "style" | "children" | "hitSlop"> {
  countryCode: string;
  text: string;
  /**
   * An empty string counts as no note, so callers may pass a joined text that came out empty.
   */
  note?: string;
  /** At the right. */
  children?: ReactNode;
  /** A button of its own at the end of the row. */
  button?: ReactNode;
}

/** A language, by its flag and name. */
export function FlagRow({ countryCode, text, note, children, button, ...rest }: Props) {
  const palette = usePalette();
  return (
    <View style={[styles.frame, { borderColor: palette.hairline }]}>
      <Touchable {...rest} pressedColor={palette.quiet} style={styles.row}>
        <Picture source={getFlag(countryCode)} width={28} />
        <View style={styles.texts}>
          <DefaultText style={[styles.text, { color: palette.text }]}>{text}</DefaultText>
          {note ? (
            <DefaultText kind="note" style={[styles.note, { color: palette.note }]}>
              {note}
            </DefaultText>
          ) : null}
        </View>
        {children}
      </Touchable>
      {button ? <View style={styles.button}>{button}</View> : null}
    </View>
  );
}

/**
 * `row` takes the width that the button leaves, and `texts` the width that flag and children
 * leave, which pushes the children to the right edge. The height is a minimum, so long texts can
 * make a row taller.
 */
const styles = StyleSheet.create({
  frame: { flexDirection: "row", alignItems: "center", borderTopWidth: StyleSheet.hairlineWidth },
  button: { marginRight: 16 },
  row: {
    flex: 1,
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1 },
  text: { fontWeight: "600" },
  // Also names that are written from right to left.
  note: { textAlign: "left" },
});
