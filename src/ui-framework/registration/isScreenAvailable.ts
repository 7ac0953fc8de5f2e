import type { ScreenName } from "@/core/enums/ScreenName";

const available = new Set<ScreenName>();

export const addAvailableScreen = (name: ScreenName): void => {
  available.add(name);
};

/**
 * Whether any feature has built this screen. Ways to screens that are still to come are not shown, and appear by
 * themselves once the screen is registered.
 */
export const isScreenAvailable = (name: ScreenName): boolean => available.has(name);
