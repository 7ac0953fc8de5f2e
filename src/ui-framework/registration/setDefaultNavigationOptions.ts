import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { WIDE } from "@/core/theme/measures";
import { display } from "@/platform/display";
import { mergeDeep, Navigation, type NavigationOptions, type Orientation } from "@/platform/navigation";

/** Phones stay upright; screens that turn say so themselves. */
function getOrientation(): Orientation[] | undefined {
  const { width, height } = display.getSize().window;
  if (Math.min(width, height) <= 480) return ["portrait"];
  return Platform.isTablet ? ["portrait", "landscape"] : undefined;
}

const platformOptions: Partial<Record<typeof Platform.OS, NavigationOptions>> = {
  android: {
    statusBar: { visible: true },
    bottomTabs: { titleDisplayMode: "alwaysShow" },
  },
  ios: { statusBar: { visible: false } },
};

export function setDefaultNavigationOptions(): void {
  const { styles } = config;
  const mainFont = Platform.isAndroid ? styles.androidMainFontBold : styles.iosMainFontBold;
  const base: NavigationOptions = {
    statusBar: { style: "light" },
    popGesture: true,
    bottomTab: {
      selectedIconColor: styles.primaryColor,
      selectedTextColor: styles.primaryColor,
      textColor: "#959595",
      fontFamily: mainFont,
    },
    bottomTabs: { animate: false, wideFrom: WIDE },
    layout: { orientation: getOrientation(), componentBackgroundColor: "transparent" },
    overlay: { interceptTouchOutside: false },
  };
  Navigation.setDefaultOptions(mergeDeep(base, platformOptions[Platform.OS]));
}
