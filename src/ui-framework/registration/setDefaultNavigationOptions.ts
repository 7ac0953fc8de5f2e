/*
 * Gives the navigator the options that hold wherever a screen sets none of its own: status bar,
 * tabs, layout and overlay. Font and orientation are worked out once, when the function is called.
 */
import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { WIDE } from "@/core/theme/measures";
import { display } from "@/platform/display";
import { Navigation, type NavigationOptions, type Orientation } from "@/platform/navigation";

/** Phones stay upright; screens that turn say so themselves. */
function getOrientation(): Orientation[] | undefined {
  const { width, height } = display.getSize().window;
  // The shorter side decides, so turning the device changes nothing: 390 by 844 and 844 by 390
  // both give 390, which is portrait.
  if (Math.min(width, height) <= 480) return ["portrait"];
  // With a shorter side of 600, a tablet gets both orientations, and any other device gets
  // undefined, which names no orientation at all.
  return Platform.isTablet ? ["portrait", "landscape"] : undefined;
}

export function setDefaultNavigationOptions(): void {
  const { styles } = config;
  const mainFont = Platform.isAndroid ? styles.androidMainFontBold : styles.iosMainFontBold;
  const base: NavigationOptions = {
    // Only a film that fills the display hides the clock.
    statusBar: { style: "light", visible: true },
    popGesture: true,
    bottomTab: {
      selectedIconColor: styles.primaryColor,
      selectedTextColor: styles.primaryColor,
      textColor: "#959595",
      fontFamily: mainFont,
    },
    bottomTabs: { animate: false, titleDisplayMode: "alwaysShow", wideFrom: WIDE },
    layout: { orientation: getOrientation(), componentBackgroundColor: "transparent" },
    overlay: { interceptTouchOutside: false },
  };
  Navigation.setDefaultOptions(base);
}
