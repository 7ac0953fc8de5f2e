/*
 * Maps screen names to functions that import a screen's module on demand and give its container.
 * Loading this table therefore loads none of those modules; the first call does, and later calls
 * get the same module from the cache. If an import fails, the returned promise rejects and the
 * caller has to deal with it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const dictionaryScreens: ScreenContainerTable = {
  [ScreenName.DOWNLOAD_DATA_TERMS_SCREEN]: async () =>
    (await import("./offline/terms/DownloadDataTermsScreen")).DownloadDataTermsScreenContainer,
  [ScreenName.OFFLINE_DICTIONARY_SCREEN]: async () =>
    (await import("./offline/dictionaries/OfflineDictionaryScreen")).OfflineDictionaryScreenContainer,
  [ScreenName.POPUP_LOOK_UP]: async () =>
    (await import("./popup/PopupLookupScreen")).PopupLookupScreenContainer,
  [ScreenName.TRANSLATE_SCREEN]: async () =>
    (await import("./translate/TranslateScreenLightBox")).TranslateScreenLightBoxContainer,
  [ScreenName.TRANS_READER_SCREEN]: async () =>
    (await import("./reader/TransReaderScreen")).TransReaderScreenContainer,
  [ScreenName.WEB_DICTIONARY_SCREEN]: async () =>
    (await import("./web-dictionary/WebDictionaryScreen")).WebDictionaryScreenContainer,
};
