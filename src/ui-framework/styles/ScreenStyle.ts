import type { NavigationOptions } from "@/platform/navigation";
import type { ThemedOptions } from "../containers/ScreenProps";
import type { TopBarStyles } from "../top-bar/topBarStyles";

/** The navigation options that screens of one kind share. `createScreenStyles` makes those of a screen from it. */
export interface ScreenStyle {
  SCREEN_BASE_STYLES_ONLY: NavigationOptions;
  SCREEN_LIGHT_STYLES_ONLY: NavigationOptions;
  SCREEN_DARK_STYLES_ONLY: NavigationOptions;
  TOP_BAR_LIGHT_STYLES: TopBarStyles;
  TOP_BAR_DARK_STYLES: TopBarStyles;
  /** For the light boxes that these screens open. */
  LIGHT_BOX_SCREEN_STYLES: ThemedOptions;
}
