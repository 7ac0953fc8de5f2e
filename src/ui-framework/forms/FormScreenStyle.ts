import { config } from "@/core/config/config";
import { createStatusBar } from "../styles/createStatusBar";
import { createTopBarStyles } from "../styles/createTopBarStyles";
import type { ScreenStyle } from "../styles/ScreenStyle";
import { SecondaryScreenStyle } from "../styles/SecondaryScreenStyle";
import { SingleScreenStyle } from "../styles/SingleScreenStyle";

const { light, dark } = config.styles;

const createColors = (style: "light" | "dark", color: string) => ({
  statusBar: createStatusBar({ style, backgroundColor: color }),
  topBar: { background: { color } },
  layout: { componentBackgroundColor: color },
});

/** The bar and the page of a form are one sheet. */
const sheet = {
  SCREEN_LIGHT_STYLES_ONLY: createColors("dark", light.secondaryBackgroundColor),
  SCREEN_DARK_STYLES_ONLY: createColors("light", dark.secondaryBackgroundColor),
  TOP_BAR_LIGHT_STYLES: createTopBarStyles("light", light.highEmphasis, "#eee", "#888"),
  TOP_BAR_DARK_STYLES: createTopBarStyles("dark", dark.highEmphasis, "#eee", "#777"),
};

/** For those who are signed out. */
export const FormScreenStyle: ScreenStyle = { ...SingleScreenStyle, ...sheet };
/** Pushed over the tabs. */
export const InnerFormScreenStyle: ScreenStyle = { ...SecondaryScreenStyle, ...sheet };
