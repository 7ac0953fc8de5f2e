import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const readerLibraryScreens: ScreenContainerTable = {
  [ScreenName.CLIP_BOARD_HISTORY_SCREEN]: async () =>
    (await import("./history/ClipboardHistoryScreenContainer")).ClipboardHistoryScreenContainer,
  [ScreenName.SAVE_CLIP_BOARD_SCREEN]: async () =>
    (await import("./save/SaveClipboardScreenContainer")).SaveClipboardScreenContainer,
  [ScreenName.MY_LIBRARY_LIST_SCREEN]: async () =>
    (await import("./list/MyLibraryListScreenContainer")).MyLibraryListScreenContainer,
  [ScreenName.TOPIC_DETAIL_SCREEN]: async () =>
    (await import("../news/TopicDetailScreenContainer")).TopicDetailScreenContainer,
  [ScreenName.LIGHT_BOX_UPLOAD_PDF]: async () =>
    (await import("../pdf/import/UploadPdfLightBoxContainer")).UploadPdfLightBoxContainer,
  [ScreenName.PDF_READER_SCREEN]: async () =>
    (await import("../pdf/PdfReaderScreenContainer")).PdfReaderScreenContainer,
  [ScreenName.SCAN_READER_SCREEN]: async () =>
    (await import("../scan/ScanReaderScreenContainer")).ScanReaderScreenContainer,
};
