import type { ScreenName } from "@/core/enums/ScreenName";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";

/** The option sets of a settings screen: bar and page are one sheet, on which the cards lie. */
export const createSettingsStyles = (name: ScreenName, topBarId = "MORE_TOP_BAR") =>
  createScreenStyles(InnerFormScreenStyle, name, { testID: topBarId });
