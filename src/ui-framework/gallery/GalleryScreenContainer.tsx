import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "../containers/defineScreen";
import { createScreenStyles } from "../styles/createScreenStyles";
import { PrimaryScreenStyle } from "../styles/PrimaryScreenStyle";
import { GalleryScreen } from "./GalleryScreen";

export const GalleryScreenContainer = defineScreen({
  name: ScreenName.GALLERY_SCREEN,
  styles: createScreenStyles(PrimaryScreenStyle, ScreenName.GALLERY_SCREEN, { visible: false }),
  view: GalleryScreen,
});
