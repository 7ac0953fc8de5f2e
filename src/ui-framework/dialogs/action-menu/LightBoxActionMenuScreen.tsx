/*
 * Shows an action menu as a light box: a title, a scrolling list of rows, a close button and a
 * sign for rows still hidden below. The screen component looks up the record to show, settles the
 * theme and lets the menu frame hand layout and close function to the menu body. The body keeps
 * three measurements of its list in state, and they decide together whether the sign appears.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { corners, elevation } from "@/core/theme/measures";
import { defineLightBox } from "../../containers/defineScreen";
import { DefaultText } from "../../controls/DefaultText";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import { paint } from "../../styles/paint";
import { ThemeProvider, usePalette, useTheme } from "../../styles/ThemeContext";
import { CloseButton } from "../frame/CloseButton";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";
import { type MenuBodyProps, MenuFrame } from "../frame/MenuFrame";
import { useShownRecord } from "../frame/useShownRecord";
import type { ActionMenuRecord } from "../records/ActionMenuRecord";
import { LightBoxActionItem } from "./LightBoxActionItem";

interface Props extends MenuBodyProps {
  actionMenu: ActionMenuRecord;
}

/** Its title, and one row for each action. */
function LightBoxActionMenu({ screenLayout, actionMenu, close }: Props) {
  const theme = useTheme();
  const { quiet, secondaryText } = usePalette();
  // The record's `styles` is renamed because the compiled sheet takes that name below. It is
  // applied after the sheet's list style, so its entries win.
  const { testID, title, items, styles: listStyle } = actionMenu;
  const styles = lightBoxActionMenuResponsiveStyles.compile(screenLayout, theme);
  // Infinity stands for "not measured yet": no content is higher than that, so the sign cannot
  // flash up before the first layout.
  const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
  const [contentHeight, setContentHeight] = useState(0);
  // Set again at each scroll event, with 8 points of tolerance. In a list 300 high with content of
  // 500 the sign shows, since 500 > 301; from an offset of 192 it goes, since 192 + 300 >= 492,
  // and scrolling back up brings it back.
  const [isAtEnd, setAtEnd] = useState(false);
  // Rows are keyed by their text, so the texts within one menu must differ. The sign takes no
  // touches, which lets the rows beneath it be pressed and scrolled.
  return (
    <View testID={testID} role="dialog" aria-modal aria-label={title} style={styles.action_menu_container}>
      <View style={styles.title_container}>
        <DefaultText role="heading" numberOfLines={1} style={styles.title_text}>
          {title}
        </DefaultText>
      </View>
      <ScrollView
        role="menu"
        aria-label={title}
        style={[styles.list_container, listStyle]}
        alwaysBounceVertical={false}
        persistentScrollbar
        scrollEventThrottle={32}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, measured) => setContentHeight(measured)}
        onScroll={({ nativeEvent }) => setAtEnd(nativeEvent.contentOffset.y + height >= contentHeight - 8)}
      >
        {items.map((item, index) => (
          <LightBoxActionItem
            key={item.text}
            screenLayout={screenLayout}
            isLast={index === items.length - 1}
            item={item}
          />
        ))}
      </ScrollView>
      {/* A long menu may end cleanly between two rows, and would seem whole. */}
      {contentHeight > height + 1 && !isAtEnd ? (
        <View
          testID="MORE_ACTIONS_SIGN"
          aria-hidden
          pointerEvents="none"
          style={[styles.more, { backgroundColor: quiet }]}
        >
          <Feather name="chevrons-down" size={18} color={secondaryText} />
        </View>
      ) : null}
      <CloseButton testID="CLOSE_ACTION_MENU_BTN" onPress={close} />
    </View>
  );
}

const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/**
 * The list does not grow but may shrink, so a short menu is only as high as its rows and a long
 * one scrolls. The title repeats the upper corner radius because it paints its own background over
 * the container, which does not clip its children.
 */
const lightBoxActionMenuResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    action_menu_container: {
      flexShrink: 1,
      borderRadius: corners.thumbnail,
      paddingBottom: scale(8),
      ...elevation.floating,
    },
    title_container: {
      minHeight: scale(50),
      justifyContent: "center",
      borderTopLeftRadius: corners.thumbnail,
      borderTopRightRadius: corners.thumbnail,
      borderBottomWidth: StyleSheet.hairlineWidth,
      paddingLeft: scale(16),
      paddingRight: scale(40),
    },
    title_text: { fontSize: scale(16), lineHeight: scale(24), fontWeight: "600", textAlign: "left" },
    more: { position: "absolute", right: scale(12), bottom: scale(12), borderRadius: 16, padding: 6 },
    list_container: { flexGrow: 0, flexShrink: 1 },
  }),
  lightStyles: () => ({
    action_menu_container: { backgroundColor: light.surface },
    title_container: {
      backgroundColor: light.page,
      borderBottomColor: light.hairline,
    },
    title_text: { color: light.text },
  }),
  darkStyles: () => ({
    action_menu_container: { backgroundColor: dark.surface },
    title_container: { backgroundColor: paint.night, borderBottomColor: dark.outline },
    title_text: { color: dark.text },
  }),
});

const LightBoxActionMenuScreen = observer(function LightBoxActionMenuScreen(props: LightBoxViewProps) {
  const theme = useTheme();
  // Both hooks run before the early return, since React needs the same hooks in the same order at
  // each render. Without a record nothing is drawn, not even the frame.
  const actionMenu = useShownRecord("actionMenu", props);
  if (!actionMenu) return null;
  return (
    <ThemeProvider theme={actionMenu.theme ?? theme}>
      <MenuFrame {...props}>{(body) => <LightBoxActionMenu {...body} actionMenu={actionMenu} />}</MenuFrame>
    </ThemeProvider>
  );
});

/**
 * Ties the view to its screen name; the screen object itself is spread into the view as its props.
 */
export const LightBoxActionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN,
  view: (screen) => <LightBoxActionMenuScreen {...screen} />,
});
