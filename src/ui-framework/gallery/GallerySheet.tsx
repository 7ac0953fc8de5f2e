/*
 * Defines a light box that shows the offline state inside a sheet. Pressing its action dismisses
 * the light box through the navigator delegate the sheet was opened with.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../containers/defineScreen";
import { StateView } from "../controls/StateView";
import { SheetFrame } from "../dialogs/frame/SheetFrame";

export const GallerySheetContainer = defineLightBox({
  name: ScreenName.GALLERY_SHEET_SCREEN,
  view: (screen) => (
    <SheetFrame {...screen} testID="SHEET" label="A sheet">
      <StateView
        kind="offline"
        actionText="Downloads"
        onAction={() => screen.navigatorDelegate.dismissLightBox()}
      />
    </SheetFrame>
  ),
});
