import { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { definePublicSearch } from "./definePublicSearch";
import { DiscoverScreenIds as ids } from "./PublicSearchIds";

const name = ScreenName.DISCOVER_SCREEN;

/** The same search above the tabs. */
export const DiscoverScreenContainer = definePublicSearch({
  name,
  ids,
  styles: createScreenStyles(PrimaryScreenStyle, name, { testID: ids.TOP_BAR }),
  categoryName: "",
  showsCounts: false,
});
