import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import type { IconPicture } from "@/core/theme/PictureSource";
import { defineLightBox } from "../../containers/defineScreen";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";
import { useShownRecord } from "../frame/useShownRecord";
import { Menu } from "./Menu";
import { MenuRow } from "./MenuRow";

/** The signs of the games, by the names that their menus use. */
const GAME_ICONS: Readonly<Record<string, IconPicture["icon"] | undefined>> = {
  Anki_Flash_cards: "layers",
  Listening_cards: "headphones",
  Writing: "edit-3",
  Rearrange: "shuffle",
  Atom: "aperture",
  Matching: "link",
  Multi: "check-square",
  reflexGameName: "fast-forward",
};

const LightBoxActionMenuScreen = observer(function LightBoxActionMenuScreen(props: LightBoxViewProps) {
  const actionMenu = useShownRecord("actionMenu", props);
  if (!actionMenu) return null;
  const { testID, title, desc, items } = actionMenu;
  return (
    <Menu {...props} {...{ testID, title, desc }} closeID="CLOSE_ACTION_MENU_BTN" list={{ role: "menu" }}>
      {items.map(({ iconName = "", icon = GAME_ICONS[iconName], ...item }, index) => (
        <MenuRow key={item.text} {...item} icon={icon} isFirst={index === 0} />
      ))}
    </Menu>
  );
});

export const LightBoxActionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN,
  view: (screen) => <LightBoxActionMenuScreen {...screen} />,
});
