import { device } from "@/platform/device";
import { display } from "@/platform/display";

const { insets, statusBarHeight } = display;
const isIos = device.platform === "ios";
const isAndroid = device.platform === "android";

/** The running device, as far as looks depend on it. */
export const Platform = {
  OS: device.platform,
  isAndroid,
  isIos,
  isTablet: device.isTablet,
  /** Whether the app draws behind the status bar. */
  isSupportTranslucentBar: isIos || isAndroid,
  safeArea: {
    /** Below the status bar, where a notch reaches further. */
    top: Math.max(0, insets.top - statusBarHeight),
    topFull: insets.top,
    bottom: insets.bottom,
    bottomFull: insets.bottom,
  },
  SoundFolder: "sounds/",
} as const;
