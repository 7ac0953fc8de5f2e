/*
 * Sets up the public library search under the LIBRARY_SCREEN name, with words as phrases,
 * translations edited in separate fields and counts on the tabs.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { publicStrings } from "../publicStrings";
import { definePublicSearch } from "./definePublicSearch";
import { LibraryScreenIds as ids } from "./PublicSearchIds";

const name = ScreenName.LIBRARY_SCREEN;

/**
 * The bottom tabs are hidden without animation and the content is drawn behind them, so no strip
 * is kept free at the bottom.
 */
export const LibraryScreenContainer = definePublicSearch({
  name,
  ids,
  styles: createScreenStyles(PrimaryScreenStyle, name, {
    testID: ids.TOP_BAR,
    base: { bottomTabs: { visible: false, animate: false, drawBehind: true } },
  }),
  wordForm: "phrases",
  translationEditor: "fields",
  // Read on call, so the strings are looked up late.
  getTexts: () => ({
    placeholder: publicStrings.libraryExamples,
    hint: strings.search_desc,
    setsTab: strings.Categories,
  }),
  tips: ScreenName.LIBRARY_FAQ_SCREEN,
  showsCounts: true,
});
