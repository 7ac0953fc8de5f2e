import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import type { NavigationOptions } from "@/platform/navigation";
import { getPalette } from "./getPalette";

/**
 * What a screen looks like around its view. Most need no word: cards, rows or fields on the colour of the page.
 * - `tab`: the same, with the tab bar below
 * - `sheet`: white, for videos and texts to read
 * - `night`: a game, played at night in both themes
 */
export type ScreenKind = "tab" | "sheet" | "night";

/** The options that a screen of this kind opens with. */
export function getScreenOptions(theme: Theme, kind?: ScreenKind): NavigationOptions {
  const { page, sheet } = getPalette(theme);
  const isLight = theme === Theme.LIGHT && kind !== "night";
  const ground = kind === "sheet" ? sheet : page;
  return {
    statusBar: { style: isLight ? "dark" : "light" },
    bottomTabs: { visible: kind === "tab" },
    layout: { componentBackgroundColor: kind === "night" ? config.styles.bgPrimaryColor : ground },
  };
}
