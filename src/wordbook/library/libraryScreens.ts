/*
 * Loads the screen's code and the shelves side by side, and hands over the container only when
 * both have arrived.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";
import { loadLibraryShelves } from "./addLibraryShelves";

export const libraryScreens: ScreenContainerTable = {
  [ScreenName.MY_LIBRARY_SCREEN]: async () => {
    const [screen] = await Promise.all([import("./MyLibraryScreen"), loadLibraryShelves()]);
    return screen.MyLibraryScreenContainer;
  },
};
