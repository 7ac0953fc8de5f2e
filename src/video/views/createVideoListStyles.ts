import type { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";

/** Screens that list videos on the page's own ground, with a bar that belongs to it. */
export const createVideoListStyles = (name: ScreenName, testID?: string) =>
  createScreenStyles(SecondaryScreenStyle, name, {
    ...(testID && { testID }),
    matchesPage: true,
  });
