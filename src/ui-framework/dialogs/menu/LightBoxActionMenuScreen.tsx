/*
 * Shows the action menu record as a light box. The record is read through `useShownRecord`, so the
 * rows stay while another light box takes over, and each item becomes a row in the shared menu
 * box.
 */
import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";
import { useShownRecord } from "../frame/useShownRecord";
import { Menu } from "./Menu";
import { MenuRow } from "./MenuRow";

const LightBoxActionMenuScreen = observer(function LightBoxActionMenuScreen(props: LightBoxViewProps) {
  const actionMenu = useShownRecord("actionMenu", props);
  // There is no record while the light box is hidden or before one was set.
  if (!actionMenu) return null;
  const { testID, title, desc, items } = actionMenu;
  return (
    <Menu {...props} {...{ testID, title, desc }} closeID="CLOSE_ACTION_MENU_BTN" list={{ role: "menu" }}>
      {items.map((item, index) => (
        <MenuRow key={item.text} {...item} isFirst={index === 0} />
      ))}
    </Menu>
  );
});

/**
 * The view is a component of its own, so its hooks and observed reads belong to it and not to the
 * container.
 */
export const LightBoxActionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN,
  view: (screen) => <LightBoxActionMenuScreen {...screen} />,
});
