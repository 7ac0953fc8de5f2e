import type { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "../styles/createScreenStyles";
import { InnerFormScreenStyle } from "./FormScreenStyle";

/** The option sets of a screen that stores what was chosen when it is left. */
export const createSavedOnLeavingStyles = (name: ScreenName, topBarId: string) =>
  createScreenStyles(InnerFormScreenStyle, name, { testID: topBarId });
