import type { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";

/** Screens of downloads: bar and page are one sheet, on which the cards lie. */
export const createOfflineStyles = (name: ScreenName) =>
  createScreenStyles(SecondaryScreenStyle, name, {
    testID: "THEME_TOP_BAR",
    matchesPage: true,
  });
