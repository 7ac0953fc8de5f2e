/*
 * Hands out the secondary screens' light box options, looked up on each call.
 */
import type { ThemedOptions } from "../containers/ScreenProps";
import { SecondaryScreenStyle } from "./SecondaryScreenStyle";

export const modalStyles = {
  getLightBoxScreenStyles: (): ThemedOptions => SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
};
