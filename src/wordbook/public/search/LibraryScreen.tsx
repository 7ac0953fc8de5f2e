import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { publicStrings } from "../publicStrings";
import { definePublicSearch } from "./definePublicSearch";

export const LibraryScreenContainer = definePublicSearch({
  name: ScreenName.LIBRARY_SCREEN,
  showsTabs: false,
  wordForm: "phrases",
  translationEditor: "fields",
  getTexts: () => ({
    placeholder: publicStrings.libraryExamples,
    hint: strings.search_desc,
    setsTab: strings.Categories,
  }),
  tips: ScreenName.LIBRARY_FAQ_SCREEN,
  showsCounts: true,
});
