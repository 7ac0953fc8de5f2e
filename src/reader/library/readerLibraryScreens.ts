/*
 * Maps screen names to functions that import a screen's module when called and return its
 * container. Until then nothing of that screen is loaded, which a static import of one of these
 * modules here would undo. The name read from each module has to match its export.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const readerLibraryScreens: ScreenContainerTable = {
  [ScreenName.CLIP_BOARD_HISTORY_SCREEN]: async () =>
    (await import("./history/ClipboardHistoryScreen")).ClipboardHistoryScreenContainer,
  [ScreenName.SAVE_CLIP_BOARD_SCREEN]: async () =>
    (await import("./save/SaveClipboardScreen")).SaveClipboardScreenContainer,
  [ScreenName.MY_LIBRARY_LIST_SCREEN]: async () =>
    (await import("./list/MyLibraryListScreen")).MyLibraryListScreenContainer,
  [ScreenName.TOPIC_DETAIL_SCREEN]: async () =>
    (await import("../news/TopicDetailScreen")).TopicDetailScreenContainer,
  [ScreenName.LIGHT_BOX_UPLOAD_PDF]: async () =>
    (await import("../pdf/import/UploadPdfLightBox")).UploadPdfLightBoxContainer,
  [ScreenName.PDF_READER_SCREEN]: async () =>
    (await import("../pdf/PdfReaderScreen")).PdfReaderScreenContainer,
  [ScreenName.SCAN_READER_SCREEN]: async () =>
    (await import("../scan/ScanReaderScreen")).ScanReaderScreenContainer,
};
