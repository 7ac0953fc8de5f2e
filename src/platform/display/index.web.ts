import { Dimensions } from "react-native";
import type { Display } from "./types";

function getSize() {
  // The page as it is laid out: unlike the part in view, it keeps its size under a keyboard and while zoomed.
  const { clientWidth: width, clientHeight: height } = document.documentElement;
  return { window: { ...Dimensions.get("window"), width, height }, screen: Dimensions.get("screen") };
}

export const display = {
  getSize,
  insets: { top: 0, bottom: 0 },
  statusBarHeight: 0,
  subscribe(listener) {
    const subscription = Dimensions.addEventListener("change", () => listener(getSize()));
    return () => subscription.remove();
  },
} satisfies Display;
