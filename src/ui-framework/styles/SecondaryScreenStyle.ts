/*
 * Builds one set of options at import: a base with the bar shown and the tabs hidden, then light
 * and dark parts that add only colours. `createScreenStyles` merges the base first and the theme's
 * part over it, so a key in both takes the theme's value.
 */
import { config } from "@/core/config/config";
import { createStatusBar } from "./createStatusBar";
import { createTopBarStyles } from "./createTopBarStyles";
import type { ScreenStyle } from "./ScreenStyle";

/**
 * Read once at import. The light ground is the primary background but the dark one is the
 * secondary, the same pair as `sheet` in `getPalette`.
 */
const { light, dark } = config.styles;

/** Screens that are pushed over others. */
export const SecondaryScreenStyle: ScreenStyle = {
  SCREEN_BASE_STYLES_ONLY: {
    topBar: { visible: true, noBorder: true },
    bottomTabs: { visible: false, animate: false, drawBehind: true },
  },
  SCREEN_LIGHT_STYLES_ONLY: {
    statusBar: createStatusBar({ style: "dark", backgroundColor: light.primaryBackgroundColor }),
    topBar: { background: { color: light.primaryBackgroundColor } },
    layout: { componentBackgroundColor: light.primaryBackgroundColor },
  },
  SCREEN_DARK_STYLES_ONLY: {
    statusBar: createStatusBar({ style: "light", backgroundColor: "#313131" }),
    topBar: { background: { color: dark.secondaryBackgroundColor } },
    layout: { componentBackgroundColor: dark.secondaryBackgroundColor },
  },
  TOP_BAR_LIGHT_STYLES: createTopBarStyles(
    "light",
    light.primaryTextColor,
    light.primaryBackgroundColor,
    "#888",
  ),
  TOP_BAR_DARK_STYLES: createTopBarStyles("dark", dark.primaryTextColor, "#eee", "#777"),
  LIGHT_BOX_SCREEN_STYLES: {
    light: { statusBar: createStatusBar({ style: "dark", backgroundColor: "#e0e0e0" }) },
    dark: { statusBar: createStatusBar({ style: "light", backgroundColor: "#212121" }) },
  },
};
