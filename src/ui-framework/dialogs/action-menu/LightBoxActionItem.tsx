/*
 * Draws one row of an action menu: a touchable with an optional picture and a label, ruled off
 * from the next row by a bottom line. The item record supplies text, picture, colour and press
 * handler, while the parent passes the layout that the sheet is compiled for and says whether the
 * row is the last. The sheet gives the colours of the current theme, and a colour from the record
 * is laid over them.
 */
import Feather from "@expo/vector-icons/Feather";
import { View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import type { Layout } from "../../styles/Layout";
import { usePalette, useTheme } from "../../styles/ThemeContext";
import type { ActionMenuItemRecord } from "../records/ActionMenuItemRecord";

interface Props {
  screenLayout: Layout;
  isLast: boolean;
  item: ActionMenuItemRecord;
}

/** The signs of the games, by the names that their menus use. */
const GAME_ICONS: Readonly<Record<string, IconPicture["icon"] | undefined>> = {
  Anki_Flash_cards: "layers",
  Writing: "edit-3",
  Rearrange: "shuffle",
  Atom: "aperture",
  Matching: "link",
  Multi: "check-square",
  reflexGameName: "fast-forward",
};

export function LightBoxActionItem({ screenLayout, isLast, item }: Props) {
  const theme = useTheme();
  const styles = lightBoxActionItemResponsiveStyles.compile(screenLayout, theme);
  const { error, quiet } = usePalette();
  // An icon set on the item wins over the table: with no icon, `Writing` gives `edit-3`. A name
  // that the table lacks gives undefined, and the row then shows its text alone.
  const icon = item.icon ?? GAME_ICONS[item.iconName ?? ""];
  // The plain red that openers ask for is too bright to read.
  const color =
    item.textColor === "red" ? { color: error } : item.textColor ? { color: item.textColor } : undefined;
  // The colour stands last in both style arrays, so it beats the themed one, and undefined leaves
  // that in force. The handler is looked up on the item at the press and gets no event.
  return (
    <View style={[styles.item_container, isLast ? styles.last_item_style : undefined]}>
      <Touchable
        testID={item.testID}
        role="menuitem"
        pressedColor={quiet}
        style={styles.item_button}
        onPress={() => item.onPress()}
      >
        {icon ? <Feather name={icon} style={[styles.icon_selection, color]} /> : null}
        <DefaultText style={[styles.item_text, color]}>{item.text}</DefaultText>
      </Touchable>
    </View>
  );
}

const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/**
 * Both colour sets name the same three parts, so a part that gets a colour in one theme needs one
 * in the other.
 */
const lightBoxActionItemResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    item_container: { marginHorizontal: scale(8), borderBottomWidth: 1 },
    last_item_style: { borderBottomWidth: 0 },
    item_button: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: 48,
      paddingVertical: scale(12),
      paddingHorizontal: scale(8),
    },
    item_text: { flexShrink: 1, fontSize: scale(15), lineHeight: scale(22), fontWeight: "500" },
    icon_selection: { fontSize: scale(18), marginRight: scale(12) },
  }),
  lightStyles: () => ({
    item_container: { borderBottomColor: light.hairline },
    item_text: { color: light.secondaryText },
    icon_selection: { color: light.secondaryText },
  }),
  darkStyles: () => ({
    item_container: { borderBottomColor: dark.outline },
    item_text: { color: dark.text },
    icon_selection: { color: dark.note },
  }),
});
