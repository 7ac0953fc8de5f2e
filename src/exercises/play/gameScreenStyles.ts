/*
 * Builds the navigation options that game screens and their light boxes share. One colour from the
 * reflex section of the configuration feeds the status bar, the top bar and the layout, so
 * changing it there recolours them together.
 */
import { config } from "@/core/config/config";
import type { NavigationOptions } from "@/platform/navigation";
import type { ScreenOptionSets } from "@/ui-framework/containers/defineScreen";
import type { ThemedOptions } from "@/ui-framework/containers/ScreenProps";
import { createStatusBar } from "@/ui-framework/styles/createStatusBar";

const color = config.reflex.backgroundColor;
const statusBar = createStatusBar({ style: "light", backgroundColor: color });

/**
 * Light and dark both point to this one object, so an edit here reaches both; light boxes take
 * only the status bar.
 */
const options: NavigationOptions = {
  statusBar,
  topBar: {
    visible: false,
    animate: true,
    noBorder: true,
    background: { color },
    backButton: { visible: false },
  },
  bottomTabs: { visible: false, animate: false, drawBehind: true },
  layout: { componentBackgroundColor: color },
};

/** The options of a game's screen and of its light boxes: games are played at night in both themes. */
export const gameScreenStyles: { screen: ScreenOptionSets; lightBoxes: ThemedOptions } = {
  screen: {
    SCREEN_FULL_LIGHT_STYLES: options,
    SCREEN_FULL_DARK_STYLES: options,
    SCREEN_LIGHT_STYLES_ONLY: {},
    SCREEN_DARK_STYLES_ONLY: {},
  },
  lightBoxes: { light: { statusBar }, dark: { statusBar } },
};
