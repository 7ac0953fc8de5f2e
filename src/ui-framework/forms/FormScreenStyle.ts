/*
 * Builds the two screen styles of forms by laying one set of colours and top bar styles over a
 * base style. The spread is shallow and `sheet` comes last, so each of its four entries replaces
 * the base's entry whole.
 */
import { Theme } from "@/core/enums/Theme";
import { createStatusBar } from "../styles/createStatusBar";
import { createTopBarStyles } from "../styles/createTopBarStyles";
import { getPalette } from "../styles/getPalette";
import type { ScreenStyle } from "../styles/ScreenStyle";
import { SecondaryScreenStyle } from "../styles/SecondaryScreenStyle";
import { SingleScreenStyle } from "../styles/SingleScreenStyle";

const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/**
 * One colour fills status bar, top bar and page, so no seam shows between them. `style` is the
 * opposite of the page: the light page takes "dark".
 */
const createColors = (style: "light" | "dark", color: string) => ({
  statusBar: createStatusBar({ style, backgroundColor: color }),
  topBar: { background: { color } },
  layout: { componentBackgroundColor: color },
});

/** The bar and the page of a form are one sheet. */
const sheet = {
  SCREEN_LIGHT_STYLES_ONLY: createColors("dark", light.page),
  SCREEN_DARK_STYLES_ONLY: createColors("light", dark.page),
  TOP_BAR_LIGHT_STYLES: createTopBarStyles("light", light.text, "#eee", "#888"),
  TOP_BAR_DARK_STYLES: createTopBarStyles("dark", dark.text, "#eee", "#777"),
};

/** For those who are signed out. */
export const FormScreenStyle: ScreenStyle = { ...SingleScreenStyle, ...sheet };
/** Pushed over the tabs. */
export const InnerFormScreenStyle: ScreenStyle = { ...SecondaryScreenStyle, ...sheet };
