import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const webReaderScreens: ScreenContainerTable = {
  [ScreenName.READER_SEARCH_SCREEN]: async () =>
    (await import("./ReaderSearchScreenContainer")).ReaderSearchScreenContainer,
  [ScreenName.SAVE_WEB_BOOK_MARK_SCREEN]: async () =>
    (await import("./bookmarks/save/SaveWebBookmarkScreenContainer")).SaveWebBookmarkScreenContainer,
  [ScreenName.MY_BOOK_MARK_SCREEN]: async () =>
    (await import("./bookmarks/panel/MyBookmarkContainer")).MyBookmarkContainer,
  [ScreenName.FAVORITE_SITE_SCREEN]: async () =>
    (await import("./sites/list/FavoriteSiteScreenContainer")).FavoriteSiteScreenContainer,
  [ScreenName.CREATE_SITE_SCREEN]: async () =>
    (await import("./sites/add/CreateSiteScreenContainer")).CreateSiteScreenContainer,
  [ScreenName.EDIT_SITE_SCREEN]: async () =>
    (await import("./sites/edit/EditSiteScreenContainer")).EditSiteScreenContainer,
};
