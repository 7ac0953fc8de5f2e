/*
 * Draws one row of a single-choice list: a picture, a name with an optional note, and a mark for
 * the chosen row. It keeps no state; the parent says which row is selected and reacts to the
 * press.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BookCover } from "../../library/BookCover";

interface Props {
  testID: string;
  text: string;
  /**
   * Left out or empty, it takes up no line at all.
   */
  note?: string;
  /** In place of a cover. */
  icon?: IconPicture["icon"];
  /**
   * Undefined becomes null before it reaches BookCover, which is given the name as well.
   */
  cover?: string | null;
  /**
   * Left out, it counts as not selected, both for the mark and for aria-checked.
   */
  isSelected?: boolean;
  onPress(): void;
}

/** A word book to choose. */
export function CategoryOption({ testID, text, note, icon, cover = null, isSelected, onPress }: Props) {
  // Colours come from the palette at each render, which is why they are set inline and not in the
  // styles below.
  const palette = usePalette();
  return (
    <Touchable
      testID={testID}
      role="radio"
      aria-checked={isSelected ?? false}
      pressedColor={palette.quiet}
      style={[styles.row, { borderBottomColor: palette.hairline }]}
      onPress={onPress}
    >
      {icon ? (
        <View style={[styles.icon, { backgroundColor: palette.tint }]}>
          <Feather name={icon} size={20} color={palette.textOnTint} />
        </View>
      ) : (
        <BookCover image={cover} name={text} width={40} height={40} />
      )}
      <View style={styles.texts}>
        <DefaultText kind="name" numberOfLines={2} style={{ color: palette.text }}>
          {text}
        </DefaultText>
        {note ? (
          <DefaultText kind="note" style={{ color: palette.note }}>
            {note}
          </DefaultText>
        ) : null}
      </View>
      <ChoiceMark role="radio" isSelected={isSelected === true} />
    </Touchable>
  );
}

/**
 * The icon tile is 40 by 40 like the cover, so the texts of rows with either one line up.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  icon: { width: 40, height: 40, borderRadius: 8, alignItems: "center", justifyContent: "center" },
  texts: { flex: 1, gap: 2 },
});
