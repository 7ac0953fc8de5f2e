import { Platform } from "@/core/config/Platform";
import type { StatusBarOptions } from "@/platform/navigation";

/** Androids draw their own ground; the clock on it must still stand out from the bar behind. */
export const createStatusBar = (ios: StatusBarOptions): StatusBarOptions =>
  Platform.isAndroid ? { backgroundColor: "black", ...(ios.style && { style: ios.style }) } : ios;
