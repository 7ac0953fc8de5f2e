/*
 * Takes its answers from strings, so they follow the language of the app.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineFaqScreen } from "./defineFaqScreen";

export const LibraryFAQScreenContainer = defineFaqScreen(ScreenName.LIBRARY_FAQ_SCREEN, strings);
