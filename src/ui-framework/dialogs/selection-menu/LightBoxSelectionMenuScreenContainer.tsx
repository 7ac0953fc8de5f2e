/*
 * Binds the selection menu to its light box screen: the record from `useShownRecord` picks the
 * theme and the box container, and `MenuFrame` hands its body props on to `LightBoxSelectionMenu`.
 */
import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { ThemeProvider, useTheme } from "../../styles/ThemeContext";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { MenuFrame } from "../frame/MenuFrame";
import { useShownRecord } from "../frame/useShownRecord";
import { LightBoxSelectionMenu } from "./LightBoxSelectionMenu";

const LightBoxSelectionMenuScreen = observer(function LightBoxSelectionMenuScreen(props: LightBoxViewProps) {
  const theme = useTheme();
  const selectionMenu = useShownRecord("selectionMenu", props);
  // Without a record nothing is drawn, not even the frame. The hooks above must stay ahead of this
  // return.
  if (!selectionMenu) return null;
  // The record's own theme wins; when it has none, the surrounding theme is passed on unchanged.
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
  view: (screen) => <LightBoxSelectionMenuScreen {...toLightBoxViewProps(screen)} />,
});
