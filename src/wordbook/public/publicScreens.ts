/*
 * Maps screen names to functions that import the screen on demand, so its code is fetched when the
 * screen is first asked for. The container is taken from the module once the import has resolved.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const publicScreens: ScreenContainerTable = {
  [ScreenName.DISCOVER_SCREEN]: async () => (await import("./search/DiscoverScreen")).DiscoverScreenContainer,
  [ScreenName.LIBRARY_SCREEN]: async () => (await import("./search/LibraryScreen")).LibraryScreenContainer,
  [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: async () =>
    (await import("./set/PublicSetDetailScreen")).PublicSetDetailScreenContainer,
  [ScreenName.PUBLIC_TERM_DETAIL_SCREEN]: async () =>
    (await import("./term/PublicTermDetailScreen")).PublicTermDetailScreenContainer,
};
