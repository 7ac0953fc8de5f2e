import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const libraryScreens: ScreenContainerTable = {
  [ScreenName.MY_LIBRARY_SCREEN]: async () =>
    (await import("./MyLibraryScreenContainer")).MyLibraryScreenContainer,
};
