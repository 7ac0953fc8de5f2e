/*
 * Maps the gallery's screen names to functions that import a screen's module and give back its
 * container. The imports sit inside the functions, so listing a screen here does not load its
 * code.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "../registration/ScreenContainerTable";

/** Only in development builds. */
export const galleryScreens: ScreenContainerTable = {
  [ScreenName.GALLERY_SCREEN]: async () => (await import("./GalleryScreen")).GalleryScreenContainer,
  [ScreenName.GALLERY_SHEET_SCREEN]: async () => (await import("./GallerySheet")).GallerySheetContainer,
  [ScreenName.EXAMPLE_SCREEN]: async () => (await import("./example/ExampleScreen")).ExampleScreenContainer,
  [ScreenName.EXAMPLE_LIST_SCREEN]: async () =>
    (await import("./example/ExampleListScreen")).ExampleListScreenContainer,
};
