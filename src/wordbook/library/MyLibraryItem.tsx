/*
 * Draws a pressable card of a given width: the picture from `children`, a title of up to two lines
 * and an optional note. The picture is not resized here, so the caller gives it the same width, as
 * `LibraryShelves` does.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID?: string;
  width: number;
  title: string;
  /**
   * Undefined and an empty string both leave the line out.
   */
  note?: string;
  onPress(): void;
  /** The picture. */
  children: ReactNode;
}

/** One thing on a shelf. */
export function MyLibraryItem({ testID, width, title, note, onPress, children }: Props) {
  // Read at render, because the style sheet below is created once and can't follow the theme.
  const palette = usePalette();
  return (
    <Touchable testID={testID} shrinks style={[styles.card, { width }]} onPress={onPress}>
      {children}
      <DefaultText numberOfLines={2} style={[styles.title, { color: palette.text }]}>
        {title}
      </DefaultText>
      {note ? (
        <DefaultText kind="note" numberOfLines={1} style={{ color: palette.note }}>
          {note}
        </DefaultText>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: corners.cover },
  title: { marginTop: 6, fontSize: 15, lineHeight: 20, fontWeight: "600" },
});
