import { ScreenName } from "@/core/enums/ScreenName";
import { publicStrings } from "../publicStrings";
import { definePublicSearch } from "./definePublicSearch";

/** The same search above the tabs, with words as a dictionary gives them. */
export const DiscoverScreenContainer = definePublicSearch({
  name: ScreenName.DISCOVER_SCREEN,
  showsTabs: true,
  wordForm: "entries",
  translationEditor: "text",
  getTexts: () => ({
    placeholder: publicStrings.discoverExamples,
    hint: publicStrings.discoverHint,
    setsTab: publicStrings.categories,
  }),
  tips: ScreenName.DISCOVER_FAQ_SCREEN,
  showsCounts: false,
});
