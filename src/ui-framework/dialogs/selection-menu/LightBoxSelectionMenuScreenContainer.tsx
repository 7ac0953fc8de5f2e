import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { MenuFrame } from "../frame/MenuFrame";
import { useShownRecord } from "../frame/useShownRecord";
import { LightBoxSelectionMenu } from "./LightBoxSelectionMenu";

const LightBoxSelectionMenuScreen = observer(function LightBoxSelectionMenuScreen(props: LightBoxViewProps) {
  const selectionMenu = useShownRecord("selectionMenu", props);
  if (!selectionMenu) return null;
  return (
    <MenuFrame
      {...props}
      themeStore={{ theme: selectionMenu.theme ?? props.themeStore.theme }}
      boxContainer={selectionMenu.boxContainer}
    >
      {(body) => <LightBoxSelectionMenu {...body} selectionMenu={selectionMenu} />}
    </MenuFrame>
  );
});

export const LightBoxSelectionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN,
  view: (screen) => <LightBoxSelectionMenuScreen {...toLightBoxViewProps(screen)} />,
});
