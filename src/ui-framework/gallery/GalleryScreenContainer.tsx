/*
 * Binds the gallery view to its screen name, as a screen of the tab kind.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "../containers/defineScreen";
import { GalleryScreen } from "./GalleryScreen";

export const GalleryScreenContainer = defineScreen({
  name: ScreenName.GALLERY_SCREEN,
  kind: "tab",
  view: GalleryScreen,
});
