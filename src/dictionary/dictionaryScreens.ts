import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const dictionaryScreens: ScreenContainerTable = {
  [ScreenName.POPUP_LOOK_UP]: async () =>
    (await import("./popup/PopupLookupScreenContainer")).PopupLookupScreenContainer,
  [ScreenName.TRANSLATE_SCREEN]: async () =>
    (await import("./translate/TranslateScreenLightBoxContainer")).TranslateScreenLightBoxContainer,
  [ScreenName.WEB_DICTIONARY_SCREEN]: async () =>
    (await import("./webDictionary/WebDictionaryScreenContainer")).WebDictionaryScreenContainer,
};
