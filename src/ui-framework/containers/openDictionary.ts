import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "./NavigatorDelegate";

/** Lays the dictionary over a screen, ready for a word to be typed. */
export const openDictionary = (navigatorDelegate: Pick<NavigatorDelegate, "showLightBox">): void =>
  navigatorDelegate.showLightBox(ScreenName.TRANSLATE_SCREEN, {});
