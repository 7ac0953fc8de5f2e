import { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { definePublicSearch } from "./definePublicSearch";
import { LibraryScreenIds as ids } from "./PublicSearchIds";

const name = ScreenName.LIBRARY_SCREEN;

export const LibraryScreenContainer = definePublicSearch({
  name,
  ids,
  styles: createScreenStyles(PrimaryScreenStyle, name, {
    testID: ids.TOP_BAR,
    base: { bottomTabs: { visible: false, animate: false, drawBehind: true } },
  }),
  // Learners know it by this name on all their devices.
  categoryName: "search",
  showsCounts: true,
});
