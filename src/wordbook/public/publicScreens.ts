import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const publicScreens: ScreenContainerTable = {
  [ScreenName.DISCOVER_SCREEN]: async () =>
    (await import("./search/DiscoverScreenContainer")).DiscoverScreenContainer,
  [ScreenName.LIBRARY_SCREEN]: async () =>
    (await import("./search/LibraryScreenContainer")).LibraryScreenContainer,
  [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: async () =>
    (await import("./set/PublicSetDetailScreenContainer")).PublicSetDetailScreenContainer,
  [ScreenName.PUBLIC_TERM_DETAIL_SCREEN]: async () =>
    (await import("./term/PublicTermDetailScreenContainer")).PublicTermDetailScreenContainer,
};
