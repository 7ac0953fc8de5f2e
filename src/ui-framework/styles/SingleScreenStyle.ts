/*
 * Puts the status bar, top bar and ground into the base part and leaves both theme parts empty.
 * The full light and full dark sets that `createScreenStyles` makes from it therefore differ only
 * by what a screen adds itself.
 */
import { config } from "@/core/config/config";
import { createStatusBar } from "./createStatusBar";
import { createTopBarStyles } from "./createTopBarStyles";
import type { ScreenStyle } from "./ScreenStyle";

const { light, bgPrimaryColor, darkPrimaryColor } = config.styles;
/**
 * Both themes hold this one object, so changing it in place changes both.
 */
const lightBox = { statusBar: createStatusBar({ style: "light", backgroundColor: darkPrimaryColor }) };

/** Screens that stand alone, the same in both themes. */
export const SingleScreenStyle: ScreenStyle = {
  SCREEN_BASE_STYLES_ONLY: {
    statusBar: createStatusBar({ backgroundColor: darkPrimaryColor }),
    topBar: {
      visible: true,
      noBorder: true,
      background: { color: bgPrimaryColor },
      backButton: { visible: false },
    },
    layout: { componentBackgroundColor: light.secondaryBackgroundColor },
  },
  SCREEN_LIGHT_STYLES_ONLY: {},
  SCREEN_DARK_STYLES_ONLY: {},
  TOP_BAR_LIGHT_STYLES: createTopBarStyles("light", "#fff", "#eee", "#888"),
  TOP_BAR_DARK_STYLES: createTopBarStyles("dark", "#fff", "#eee", "#777"),
  LIGHT_BOX_SCREEN_STYLES: { light: lightBox, dark: lightBox },
};
