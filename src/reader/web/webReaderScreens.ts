/*
 * Maps screen names to functions that load their containers. Each screen's module is imported when
 * its function is called, not when this table is, which keeps the table cheap to load.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const webReaderScreens: ScreenContainerTable = {
  // The container is picked out of the module after the import, so the promise yields the
  // container itself.
  [ScreenName.READER_SEARCH_SCREEN]: async () =>
    (await import("./ReaderSearchScreen")).ReaderSearchScreenContainer,
  [ScreenName.SAVE_WEB_BOOK_MARK_SCREEN]: async () =>
    (await import("./bookmarks/save/SaveWebBookmarkScreen")).SaveWebBookmarkScreenContainer,
  [ScreenName.MY_BOOK_MARK_SCREEN]: async () =>
    (await import("./bookmarks/panel/MyBookmarkScreen")).MyBookmarkContainer,
  [ScreenName.FAVORITE_SITE_SCREEN]: async () =>
    (await import("./sites/list/FavoriteSiteScreen")).FavoriteSiteScreenContainer,
  [ScreenName.CREATE_SITE_SCREEN]: async () =>
    (await import("./sites/add/CreateSiteScreen")).CreateSiteScreenContainer,
  [ScreenName.EDIT_SITE_SCREEN]: async () =>
    (await import("./sites/edit/EditSiteScreen")).EditSiteScreenContainer,
};
