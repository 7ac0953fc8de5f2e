/*
 * Sets up the public library search under the DISCOVER_SCREEN name, with words as entries,
 * translations edited as one text and no counts on the tabs. The same name goes into the screen
 * and its styles, so the two stay matched.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { publicStrings } from "../publicStrings";
import { definePublicSearch } from "./definePublicSearch";
import { DiscoverScreenIds as ids } from "./PublicSearchIds";

const name = ScreenName.DISCOVER_SCREEN;

/** The same search above the tabs, with words as a dictionary gives them. */
export const DiscoverScreenContainer = definePublicSearch({
  name,
  ids,
  styles: createScreenStyles(PrimaryScreenStyle, name, { testID: ids.TOP_BAR }),
  wordForm: "entries",
  translationEditor: "text",
  // A function, so the strings are read when it is called and not while the module loads.
  getTexts: () => ({
    placeholder: publicStrings.discoverExamples,
    hint: publicStrings.discoverHint,
    setsTab: publicStrings.categories,
  }),
  tips: ScreenName.DISCOVER_FAQ_SCREEN,
  showsCounts: false,
});
