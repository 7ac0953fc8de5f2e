import { ScreenName } from "@/core/enums/ScreenName";
import { en } from "@/core/strings/texts/en";
import { defineFaqScreen } from "./defineFaqScreen";

/** In English whatever the language of the app: it is about finding English words. */
export const DiscoverFAQScreenContainer = defineFaqScreen(ScreenName.DISCOVER_FAQ_SCREEN, en);
