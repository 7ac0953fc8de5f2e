/*
 * Registers the action menu light box and connects it to its record. The screen is turned into
 * view props, the record is looked up from these, and the frame passes its body props on to the
 * menu.
 */
import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { ThemeProvider, useTheme } from "../../styles/ThemeContext";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { MenuFrame } from "../frame/MenuFrame";
import { useShownRecord } from "../frame/useShownRecord";
import { LightBoxActionMenu } from "./LightBoxActionMenu";

const LightBoxActionMenuScreen = observer(function LightBoxActionMenuScreen(props: LightBoxViewProps) {
  const theme = useTheme();
  const actionMenu = useShownRecord("actionMenu", props);
  if (!actionMenu) return null;
  // The provider must enclose the frame and the menu, for a theme set on the record replaces the
  // current one only for what is rendered inside it.
  return (
    <ThemeProvider theme={actionMenu.theme ?? theme}>
      <MenuFrame {...props}>{(body) => <LightBoxActionMenu {...body} actionMenu={actionMenu} />}</MenuFrame>
    </ThemeProvider>
  );
});

export const LightBoxActionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN,
  view: (screen) => <LightBoxActionMenuScreen {...toLightBoxViewProps(screen)} />,
});
