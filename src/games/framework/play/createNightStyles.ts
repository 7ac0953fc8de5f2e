import type { ScreenName } from "@/core/enums/ScreenName";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";

const { SCREEN_DARK_STYLES_ONLY, TOP_BAR_DARK_STYLES } = InnerFormScreenStyle;
const night = {
  ...InnerFormScreenStyle,
  SCREEN_LIGHT_STYLES_ONLY: SCREEN_DARK_STYLES_ONLY,
  TOP_BAR_LIGHT_STYLES: TOP_BAR_DARK_STYLES,
};

/** The option sets of a screen that is dark in both themes, and stores what was chosen when it is left. */
export const createNightStyles = (name: ScreenName, topBarId: string) =>
  createScreenStyles(night, name, { testID: topBarId, base: { popGesture: false } });
