/*
 * Draws one row for both kinds of menu. Whether `isSelected` is given decides the kind: without it
 * the row is a menu item, with it a radio button that ends in a mark. Sizes follow the window and
 * colours the theme, except where the opener asks for a text colour.
 */
import Feather from "@expo/vector-icons/Feather";
import { useWindowDimensions } from "react-native";
import { Picture } from "@/core/theme/Picture";
import type { IconPicture, PictureSource } from "@/core/theme/PictureSource";
import { ChoiceMark } from "../../controls/ChoiceMark";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { usePalette, useTheme } from "../../styles/ThemeContext";

interface Props {
  testID?: string;
  text: string;
  /**
   * Colours the icon as well as the label, but not the picture.
   */
  textColor?: string;
  icon?: IconPicture["icon"];
  /**
   * Independent of `icon`: with both given, both are drawn, the icon first.
   */
  picture?: PictureSource;
  /** Marks one of several values. Without it the row is an action. */
  isSelected?: boolean;
  /**
   * The dividing line is drawn above a row, so the first one goes without.
   */
  isFirst: boolean;
  onPress(): void;
}

/** A row of a menu: an action, or a value to choose. */
export function MenuRow(props: Props) {
  // `isSelected` must stay undefined for an action: false already makes the row an unchecked radio
  // button.
  const { testID, text, icon, picture, isSelected, isFirst, onPress } = props;
  const palette = usePalette();
  // Both hooks make the row render again, so turning the device or changing the theme restyles an
  // open menu.
  const sheet = menuRowSheet.compile(useWindowDimensions(), useTheme());
  // The plain red that openers ask for is too bright to read.
  const ownColor = props.textColor === "red" ? palette.error : props.textColor;
  // An own colour wins over the palette. Without one the icon takes the secondary tone and the
  // label the full one.
  return (
    <Touchable
      testID={testID}
      role={isSelected === undefined ? "menuitem" : "radio"}
      aria-checked={isSelected}
      pressedColor={palette.quiet}
      style={[sheet.row, isFirst ? undefined : { borderTopWidth: 1, borderTopColor: palette.hairline }]}
      onPress={() => onPress()}
    >
      {icon ? <Feather name={icon} size={20} color={ownColor ?? palette.secondaryText} /> : null}
      {picture === undefined ? null : <Picture source={picture} style={sheet.picture} />}
      <DefaultText style={[sheet.text, { color: ownColor ?? palette.text }]}>{text}</DefaultText>
      {isSelected === undefined ? null : <ChoiceMark role="radio" isSelected={isSelected} />}
    </Touchable>
  );
}

/**
 * The least height of 48 is not scaled, so a row stays large enough to touch where `scale` makes
 * the rest smaller. A longer label wraps and makes the row higher.
 */
const menuRowSheet = defineStyleSheet({
  baseStyles: (scale) => ({
    row: {
      flexDirection: "row",
      alignItems: "center",
      gap: 12,
      minHeight: 48,
      paddingVertical: scale(12),
      paddingHorizontal: scale(8),
    },
    text: { flex: 1, fontSize: scale(16), lineHeight: scale(22), textAlign: "left" },
    picture: { width: scale(24), height: scale(24) },
  }),
});
