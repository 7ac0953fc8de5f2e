/*
 * Turns a theme into the colours of the bottom tabs, used both when the tabs are built and when
 * the theme changes later.
 */
import { Theme } from "@/core/enums/Theme";
import type { BottomTabsOptions } from "@/platform/navigation";
import { getPalette } from "../styles/getPalette";
import { paint } from "../styles/paint";

class BottomTabsStyles {
  getBackgroundColor(theme: Theme): string {
    // Whatever is not LIGHT gets the dark background.
    return theme === Theme.LIGHT ? "#FFFFFF" : "#212121";
  }

  /**
   * The selected colour asks for DARK instead: that theme takes its palette's accent for text, and
   * any other the fixed accent of paint.
   */
  getOptions(theme: Theme): BottomTabsOptions {
    const { hairline, secondaryText, accentText } = getPalette(theme);
    return {
      backgroundColor: this.getBackgroundColor(theme),
      borderColor: hairline,
      iconColor: secondaryText,
      selectedColor: theme === Theme.DARK ? accentText : paint.accent,
    };
  }
}

export const bottomTabsStyles = new BottomTabsStyles();
