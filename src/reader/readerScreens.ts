/*
 * Maps the names of the reader's screens to functions that load their containers. The modules are
 * imported dynamically, so building this table runs none of the screens' code; a module is loaded
 * when its function is called, and a later call gets the same module again.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/**
 * Paths and export names are written out in each entry: a bundler needs the literal path to find
 * the module, and TypeScript can check the export. Renaming a container means changing its entry
 * here.
 */
export const readerScreens: ScreenContainerTable = {
  [ScreenName.CLIP_BOARD_READER_SCREEN]: async () =>
    (await import("./text/ClipboardReaderScreen")).ClipboardReaderScreenContainer,
  [ScreenName.LIGHT_BOX_READER_EXPLANATION_SCREEN]: async () =>
    (await import("./text/explain/LightBoxClipboardReaderExplain")).LightBoxClipboardReaderExplainContainer,
  [ScreenName.CLIP_BOARD_HISTORY_SCREEN]: async () =>
    (await import("./library/history/ClipboardHistoryScreen")).ClipboardHistoryScreenContainer,
  [ScreenName.SAVE_CLIP_BOARD_SCREEN]: async () =>
    (await import("./library/save/SaveClipboardScreen")).SaveClipboardScreenContainer,
  [ScreenName.MY_LIBRARY_LIST_SCREEN]: async () =>
    (await import("./library/list/MyLibraryListScreen")).MyLibraryListScreenContainer,
  [ScreenName.TOPIC_DETAIL_SCREEN]: async () =>
    (await import("./news/TopicDetailScreen")).TopicDetailScreenContainer,
  // openImportDialog shows the light box under this name, with the picked document and the
  // callback as its params.
  [ScreenName.LIGHT_BOX_UPLOAD_PDF]: async () =>
    (await import("./pdf/import/UploadPdfLightBox")).UploadPdfLightBoxContainer,
  // Pushed by that callback with the name under which the document was stored.
  [ScreenName.PDF_READER_SCREEN]: async () =>
    (await import("./pdf/PdfReaderScreen")).PdfReaderScreenContainer,
  // The container comes from the module of the screen itself; the modules called
  // ScanReaderScreenContainer export the same name and are not used by this entry.
  [ScreenName.SCAN_READER_SCREEN]: async () =>
    (await import("./scan/ScanReaderScreen")).ScanReaderScreenContainer,
  [ScreenName.READER_SEARCH_SCREEN]: async () =>
    (await import("./web/ReaderSearchScreen")).ReaderSearchScreenContainer,
  [ScreenName.SAVE_WEB_BOOK_MARK_SCREEN]: async () =>
    (await import("./web/bookmarks/save/SaveWebBookmarkScreen")).SaveWebBookmarkScreenContainer,
  [ScreenName.MY_BOOK_MARK_SCREEN]: async () =>
    (await import("./web/bookmarks/panel/MyBookmarkScreen")).MyBookmarkContainer,
  [ScreenName.FAVORITE_SITE_SCREEN]: async () =>
    (await import("./web/sites/list/FavoriteSiteScreen")).FavoriteSiteScreenContainer,
  [ScreenName.CREATE_SITE_SCREEN]: async () =>
    (await import("./web/sites/add/CreateSiteScreen")).CreateSiteScreenContainer,
  [ScreenName.EDIT_SITE_SCREEN]: async () =>
    (await import("./web/sites/edit/EditSiteScreen")).EditSiteScreenContainer,
};
