/*
 * Holds the options for screens that show the bottom tabs, split like those of the lesson screens
 * into a common part and one for each theme. The top bar and the page behind it have different
 * backgrounds here. In the light theme a light box also changes the status bar, from dark signs on
 * white to light ones on darkPrimaryColor; in the dark theme the background stays the same.
 */
import { config } from "@/core/config/config";
import { createStatusBar } from "./createStatusBar";
import { createTopBarStyles } from "./createTopBarStyles";
import type { ScreenStyle } from "./ScreenStyle";

/**
 * Taken from the configuration once, as the module loads. The two primary colours stand beside the
 * themes and belong to neither: one marks the selected tab, the other lies behind the status bar
 * of a light box in the light theme.
 */
const { light, dark, primaryColor, darkPrimaryColor } = config.styles;

/** The screens of the tabs. */
export const PrimaryScreenStyle: ScreenStyle = {
  SCREEN_BASE_STYLES_ONLY: {
    statusBar: createStatusBar({ style: "light" }),
    topBar: { visible: true, animate: true, noBorder: true },
    bottomTabs: { visible: true, animate: true },
    bottomTab: { textColor: "#959595", selectedTextColor: primaryColor },
  },
  SCREEN_LIGHT_STYLES_ONLY: {
    statusBar: createStatusBar({ style: "dark", backgroundColor: "#FFFFFF" }),
    topBar: { background: { color: "#FFFFFF" } },
    layout: { componentBackgroundColor: light.secondaryBackgroundColor },
  },
  SCREEN_DARK_STYLES_ONLY: {
    statusBar: createStatusBar({ backgroundColor: dark.tertiaryBackgroundColor }),
    topBar: { background: { color: dark.tertiaryBackgroundColor } },
    layout: { componentBackgroundColor: dark.secondaryBackgroundColor },
  },
  TOP_BAR_LIGHT_STYLES: createTopBarStyles(
    "light",
    light.highEmphasis,
    light.primaryBackgroundColor,
    light.highEmphasis,
  ),
  TOP_BAR_DARK_STYLES: createTopBarStyles("dark", "#eee", "#eee", "#777"),
  LIGHT_BOX_SCREEN_STYLES: {
    light: { statusBar: createStatusBar({ style: "light", backgroundColor: darkPrimaryColor }) },
    dark: { statusBar: createStatusBar({ style: "light", backgroundColor: dark.tertiaryBackgroundColor }) },
  },
};
