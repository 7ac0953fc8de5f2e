/*
 * Holds the options for lesson screens: a part common to both themes, then colours for light and
 * dark, the top bar's styles and those for light boxes. Page and top bar share one background in
 * each theme and the bar has no border, so they look like one surface. The bottom tabs are hidden.
 */
import { config } from "@/core/config/config";
import { createStatusBar } from "./createStatusBar";
import { createTopBarStyles } from "./createTopBarStyles";
import type { ScreenStyle } from "./ScreenStyle";

/**
 * Read once as the module loads; the styles below keep these values.
 */
const { light, dark } = config.styles;
/**
 * Used for the screen and for a light box over it, so the status bar does not change when one
 * opens. "dark" is for the light theme: it names the content, not the background.
 */
const lightStatusBar = createStatusBar({ style: "dark", backgroundColor: "#f3f3f3" });
const darkStatusBar = createStatusBar({ style: "light", backgroundColor: "#212121" });

export const LessonScreenStyle: ScreenStyle = {
  SCREEN_BASE_STYLES_ONLY: {
    topBar: { visible: true, noBorder: true },
    bottomTabs: { visible: false, animate: false, drawBehind: true },
  },
  SCREEN_LIGHT_STYLES_ONLY: {
    statusBar: lightStatusBar,
    topBar: { background: { color: light.primaryBackgroundColor } },
    layout: { componentBackgroundColor: light.primaryBackgroundColor },
  },
  SCREEN_DARK_STYLES_ONLY: {
    statusBar: darkStatusBar,
    topBar: { background: { color: dark.secondaryBackgroundColor } },
    layout: { componentBackgroundColor: dark.secondaryBackgroundColor },
  },
  TOP_BAR_LIGHT_STYLES: createTopBarStyles("light", light.primaryTextColor, "#eee", light.secondaryTextColor),
  TOP_BAR_DARK_STYLES: createTopBarStyles("dark", dark.primaryTextColor, "#eee", dark.secondaryTextColor),
  LIGHT_BOX_SCREEN_STYLES: { light: { statusBar: lightStatusBar }, dark: { statusBar: darkStatusBar } },
};
