import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { MenuFrame } from "../frame/MenuFrame";
import { useShownRecord } from "../frame/useShownRecord";
import { LightBoxActionMenu } from "./LightBoxActionMenu";

const LightBoxActionMenuScreen = observer(function LightBoxActionMenuScreen(props: LightBoxViewProps) {
  const actionMenu = useShownRecord("actionMenu", props);
  if (!actionMenu) return null;
  return (
    <MenuFrame {...props} themeStore={{ theme: actionMenu.theme ?? props.themeStore.theme }}>
      {(body) => <LightBoxActionMenu {...body} actionMenu={actionMenu} />}
    </MenuFrame>
  );
});

export const LightBoxActionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN,
  view: (screen) => <LightBoxActionMenuScreen {...toLightBoxViewProps(screen)} />,
});
