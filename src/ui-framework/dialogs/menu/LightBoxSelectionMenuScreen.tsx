/*
 * Shows the selection menu record as a light box: rows of which some are marked, with optional
 * text buttons below. The rows keep the order of the record's map, and its keys decide which are
 * marked. A press only runs the row's own `onPress`; no choice is stored here.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { Button } from "../../controls/Button";
import { getFlag } from "../../controls/getFlag";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";
import { useShownRecord } from "../frame/useShownRecord";
import { Menu } from "./Menu";
import { MenuRow } from "./MenuRow";

const LightBoxSelectionMenuScreen = observer(function LightBoxSelectionMenuScreen(props: LightBoxViewProps) {
  const selectionMenu = useShownRecord("selectionMenu", props);
  // Must come after the hook above, which has to run in every render.
  if (!selectionMenu) return null;
  // Without buttons the list is empty, and the menu then gets no footer at all.
  const { testID = "DIALOG", title, desc, items, selectedIds, buttons = [] } = selectionMenu;
  // Marks compare the map's own key, not its string form: with `selectedIds` of [1] the key 1 is
  // marked and "1" is not. Null and undefined can be marked too. An icon goes before a flag where
  // an item has both.
  return (
    <Menu
      {...props}
      {...{ testID, title, desc }}
      closeID="CLOSE_DIALOG_BTN"
      list={{ testID: "SELECTION_LIST", role: "radiogroup" }}
      footer={
        buttons.length > 0 ? (
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Button key={button.text} {...button} kind="text" />
            ))}
          </View>
        ) : null
      }
    >
      {[...items].map(([key, { icon, flag, ...item }], index) => (
        <MenuRow
          key={String(key)}
          {...item}
          picture={icon ?? (flag === undefined ? undefined : getFlag(flag))}
          isSelected={selectedIds.includes(key)}
          isFirst={index === 0}
        />
      ))}
    </Menu>
  );
});

export const LightBoxSelectionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN,
  view: (screen) => <LightBoxSelectionMenuScreen {...screen} />,
});

/**
 * Buttons that don't fit side by side wrap to a further line.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", paddingBottom: 8 },
});
