import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import type { BottomTabsOptions } from "@/platform/navigation";

class BottomTabsStyles {
  getBackgroundColor(theme: Theme): string {
    return theme === Theme.LIGHT ? "#FFFFFF" : "#212121";
  }

  getOptions(theme: Theme): BottomTabsOptions {
    const colors = theme === Theme.LIGHT ? config.styles.light : config.styles.dark;
    return {
      backgroundColor: this.getBackgroundColor(theme),
      borderColor: colors.primaryBorderColor,
      iconColor: colors.secondaryTextColor,
    };
  }
}

export const bottomTabsStyles = new BottomTabsStyles();
