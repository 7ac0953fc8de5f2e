/*
 * Sizes are asked of React Native at each call, while insets and status bar height are read once,
 * when the module loads.
 */
import { Dimensions, Platform, StatusBar } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";
import type { Display } from "./types";

/**
 * The metrics can be null; both insets are then 0.
 */
const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

export const display = {
  getSize: () => ({ window: Dimensions.get("window"), screen: Dimensions.get("screen") }),
  insets: { top, bottom },
  statusBarHeight: Platform.OS === "ios" ? 20 : (StatusBar.currentHeight ?? 0),
  subscribe(listener) {
    const subscription = Dimensions.addEventListener("change", listener);
    return () => subscription.remove();
  },
} satisfies Display;
