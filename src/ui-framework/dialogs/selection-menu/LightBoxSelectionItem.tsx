/*
 * Draws one row of a selection list as a radio button, in one of two layouts. The mark and the
 * content are built once and then placed by `type`: for "selectSet" the content comes first and
 * the mark stands at the far end, otherwise the mark leads. The row keeps no state: the caller
 * says whether it is selected or last, and a press goes to the item.
 */
import Feather from "@expo/vector-icons/Feather";
import { View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "../../controls/DefaultText";
import { getFlag } from "../../controls/getFlag";
import { Touchable } from "../../controls/Touchable";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import type { Layout } from "../../styles/Layout";
import { paint } from "../../styles/paint";
import { usePalette, useTheme } from "../../styles/ThemeContext";
import type { SelectionMenuItemRecord } from "../records/SelectionMenuItemRecord";

interface Props {
  screenLayout: Layout;
  item: SelectionMenuItemRecord;
  /**
   * Left out, it counts as false: the row is still a radio button, only unchecked.
   */
  isSelected?: boolean;
  /**
   * Takes away the line below the row, as nothing follows that it would divide.
   */
  isLast?: boolean;
  /**
   * Only "selectSet" makes a difference; any other value gives the layout with the mark in front.
   */
  type?: string;
}

export function LightBoxSelectionItem({ screenLayout, item, isSelected, isLast, type }: Props) {
  const theme = useTheme();
  const { quiet } = usePalette();
  const styles = lightBoxSelectionItemResponsiveStyles.compile(screenLayout, theme);
  // Decides the place of the mark, its margin and whether a flag is drawn.
  const isSet = type === "selectSet";
  // A leading mark needs a right margin of its own, while in a set the container's gap keeps the
  // distance. The selected style comes last so that its colour wins over the plain one.
  const mark = (
    <Feather
      name={isSelected === true ? "check-circle" : "circle"}
      style={[isSet ? styles.icon_set : styles.icon, isSelected === true ? styles.selected_icon : undefined]}
    />
  );
  // A flag is drawn only in a set, and there an item with both icon and flag shows both. Elsewhere
  // the flag is left out. The item's own text colour overrides that of the theme.
  const content = (
    <>
      {item.icon === undefined ? null : <Picture source={item.icon} style={styles.item_icon} />}
      {isSet && item.flag !== undefined ? (
        <Picture source={getFlag(item.flag)} style={styles.item_icon} />
      ) : null}
      <DefaultText style={[styles.text, item.textColor ? { color: item.textColor } : undefined]}>
        {item.text}
      </DefaultText>
    </>
  );
  // The dividing line belongs to the outer view and the press colour to the inner one, so pressing
  // a row doesn't tint its line. In a set an extra container spans the row and pushes content and
  // mark to opposite ends.
  return (
    <View style={[styles.item_container, isLast ? styles.last_item : undefined]}>
      <Touchable
        testID={item.testID}
        role="radio"
        aria-checked={isSelected === true}
        pressedColor={quiet}
        style={styles.item_touchable}
        onPress={() => item.onPress()}
      >
        {isSet ? (
          <View style={styles.set_select_container}>
            <View style={styles.set_select_item}>{content}</View>
            {mark}
          </View>
        ) : (
          <>
            {mark}
            {content}
          </>
        )}
      </Touchable>
    </View>
  );
}

/**
 * Read once at load; `compile` is given the current theme in each render.
 */
const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/**
 * The label may shrink, so a long one wraps instead of pushing the mark out of the row.
 * `last_item` only sets the line's width to 0 and must therefore be applied after
 * `item_container`.
 */
const lightBoxSelectionItemResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    item_container: { marginHorizontal: scale(8), borderBottomWidth: 1 },
    last_item: { borderBottomWidth: 0 },
    item_touchable: {
      flexDirection: "row",
      alignItems: "center",
      paddingVertical: scale(13),
      paddingHorizontal: scale(8),
    },
    text: { flexShrink: 1, fontSize: scale(16), lineHeight: scale(20) },
    item_icon: { width: scale(24), height: scale(24), marginRight: scale(6) },
    icon: { fontSize: scale(18), marginRight: scale(16) },
    icon_set: { fontSize: scale(18) },
    set_select_container: {
      flex: 1,
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      gap: scale(12),
    },
    set_select_item: { flexShrink: 1, flexDirection: "row", alignItems: "center" },
  }),
  // Both kinds of mark have the same colour, but each needs its entry, since a row uses only one
  // of the two styles.
  lightStyles: () => ({
    item_container: { borderBottomColor: paint.faintLine },
    text: { color: light.secondaryText },
    icon: { color: light.note },
    icon_set: { color: light.note },
    selected_icon: { color: light.accentText },
  }),
  // The selected mark takes its accent from `paint` here and not from the palette, as the light
  // part does.
  darkStyles: () => ({
    item_container: { borderBottomColor: dark.outline },
    text: { color: dark.note },
    icon: { color: dark.note },
    icon_set: { color: dark.note },
    selected_icon: { color: paint.accent },
  }),
});
