/*
 * Shows a menu of choices in a light box: heading, scrolling rows and up to two buttons. The
 * screen component takes the record to show from `useShownRecord`, sets the theme around it and
 * lets `MenuFrame` supply `screenLayout` and `close` to the body. The body reads everything else
 * from the record and keeps no state of its own. `close` goes to the close button alone; rows and
 * buttons act through what their own item or button record carries.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { corners, elevation } from "@/core/theme/measures";
import { defineLightBox } from "../../containers/defineScreen";
import { DefaultButton } from "../../controls/DefaultButton";
import { DefaultText } from "../../controls/DefaultText";
import { textButtonStyles } from "../../controls/TextButtonStyles";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { ThemeProvider, usePalette, useTheme } from "../../styles/ThemeContext";
import { CloseButton } from "../frame/CloseButton";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";
import { type MenuBodyProps, MenuFrame } from "../frame/MenuFrame";
import { useShownRecord } from "../frame/useShownRecord";
import type { SelectionMenuRecord } from "../records/SelectionMenuRecord";
import { LightBoxSelectionItem } from "./LightBoxSelectionItem";

interface Props extends MenuBodyProps {
  selectionMenu: SelectionMenuRecord;
}

/** Title and explanation, the rows to choose from, and buttons for what is not among them. */
function LightBoxSelectionMenu({ screenLayout, selectionMenu, close }: Props) {
  const theme = useTheme();
  const { testID, title, desc, items, selectedIds, type, leftButton, rightButton } = selectionMenu;
  // This runs below the `ThemeProvider` of the screen component, so theme and palette are those of
  // the menu and not those of the screen behind it.
  const styles = lightBoxSelectionMenuResponsiveStyles.compile(screenLayout, theme);
  const palette = usePalette();
  // `items` yields pairs of key and item. The array gives them an index and a length: with three
  // rows, index 2 equals 3 - 1 and is marked as last. `selectedIds` is compared with the key as it
  // is, and only React's `key` is made a string.
  const rows = [...items];
  // Either button may be missing. With none left, the button row and its top line are not drawn.
  const buttons = [leftButton, rightButton].filter((button) => button !== undefined);
  return (
    <View
      testID={testID ?? "DIALOG"}
      role="dialog"
      aria-modal
      aria-label={title}
      style={[styles.container, { backgroundColor: palette.surface }]}
    >
      <View style={styles.header}>
        {title ? (
          <DefaultText role="heading" style={[styles.title, { color: palette.text }]}>
            {title}
          </DefaultText>
        ) : null}
        {desc ? (
          <DefaultText kind="note" style={{ color: palette.note }}>
            {desc}
          </DefaultText>
        ) : null}
      </View>
      <ScrollView
        testID="SELECTION_LIST"
        role="radiogroup"
        aria-label={title}
        style={styles.list}
        alwaysBounceVertical={false}
      >
        {rows.map(([key, item], index) => (
          <LightBoxSelectionItem
            key={String(key)}
            screenLayout={screenLayout}
            item={item}
            isSelected={selectedIds.includes(key)}
            isLast={index === rows.length - 1}
            type={type}
          />
        ))}
      </ScrollView>
      {buttons.length > 0 ? (
        <View style={[styles.buttons, { borderTopColor: palette.hairline }]}>
          {buttons.map((button) => (
            <DefaultButton
              key={button.testID ?? button.text}
              {...button}
              styles={textButtonStyles.getNormalStyles(ButtonSize.NORMAL, screenLayout, theme)}
            />
          ))}
        </View>
      ) : null}
      <CloseButton testID="CLOSE_DIALOG_BTN" onPress={close} />
    </View>
  );
}

/**
 * Container and list may shrink while header and buttons keep their height, so in a low window the
 * list gives way and scrolls. `flexGrow: 0` keeps a short list from stretching.
 */
const lightBoxSelectionMenuResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    container: { flexShrink: 1, borderRadius: corners.thumbnail, ...elevation.floating },
    header: {
      paddingLeft: scale(16),
      paddingRight: scale(40),
      paddingTop: scale(16),
      paddingBottom: scale(8),
      gap: 4,
    },
    title: { fontSize: scale(16), lineHeight: scale(24), fontWeight: "600" },
    list: { flexGrow: 0, flexShrink: 1, marginBottom: scale(8) },
    buttons: {
      flexDirection: "row",
      justifyContent: "space-between",
      borderTopWidth: 1,
      paddingVertical: scale(8),
    },
  }),
});

const LightBoxSelectionMenuScreen = observer(function LightBoxSelectionMenuScreen(props: LightBoxViewProps) {
  const theme = useTheme();
  const selectionMenu = useShownRecord("selectionMenu", props);
  // Stands after both hooks, because React needs them to run in the same order on each render,
  // with or without a record.
  if (!selectionMenu) return null;
  return (
    <ThemeProvider theme={selectionMenu.theme ?? theme}>
      <MenuFrame {...props} boxContainer={selectionMenu.boxContainer}>
        {(body) => <LightBoxSelectionMenu {...body} selectionMenu={selectionMenu} />}
      </MenuFrame>
    </ThemeProvider>
  );
});

export const LightBoxSelectionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN,
  view: (screen) => <LightBoxSelectionMenuScreen {...screen} />,
});
