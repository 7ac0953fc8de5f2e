/*
 * Draws the selection menu held by `observableLightBox` inside a `MenuFrame`, and draws nothing
 * while there is no record or the render count is -1.
 */
import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { MenuFrame } from "../frame/MenuFrame";
import { LightBoxSelectionMenu } from "./LightBoxSelectionMenu";

export const LightBoxSelectionMenuScreen = observer(function LightBoxSelectionMenuScreen(
  props: LightBoxViewProps,
) {
  const { observableLightBox } = props;
  // The record is a plain field: the count says when to read it again.
  const isHidden = observableLightBox.renderCount === -1;
  const { selectionMenu } = observableLightBox;
  // The count is read above, before this test, so that the observer follows it even while there is
  // no record.
  if (!selectionMenu || isHidden) return null;
  // `onClose` looks the record up when the frame closes, not when it was drawn; a missing record
  // or handler is passed over.
  return (
    <MenuFrame
      {...props}
      boxContainer={selectionMenu.boxContainer}
      onClose={() => observableLightBox.selectionMenu?.onClose?.()}
    >
      {(body) => <LightBoxSelectionMenu {...body} selectionMenu={selectionMenu} />}
    </MenuFrame>
  );
});

export const LightBoxSelectionMenuScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN,
  view: (screen) => <LightBoxSelectionMenuScreen {...toLightBoxViewProps(screen)} />,
});
