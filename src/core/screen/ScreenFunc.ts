import { display } from "@/platform/display";
import type { DisplaySize } from "@/platform/display/types";
import { Platform } from "../config/Platform";
import { createScreenMetrics, type ScreenMetrics } from "./createScreenMetrics";

let metrics: ScreenMetrics | undefined;

/** Phones keep the sizes of the upright screen, however they are held; other windows have their real ones. */
const isPhone = Platform.OS !== "web" && !Platform.isTablet;

const toUpright = <Size extends { width: number; height: number }>(size: Size): Size => ({
  ...size,
  width: Math.min(size.width, size.height),
  height: Math.max(size.width, size.height),
});

function measure({ window, screen }: DisplaySize): ScreenMetrics {
  const size = isPhone ? { window: toUpright(window), screen: toUpright(screen) } : { window, screen };
  return createScreenMetrics(size, {
    statusBarH: display.statusBarHeight,
    isStatusBarTranslucent: Platform.isSupportTranslucentBar,
    top: Platform.safeArea.top,
  });
}

if (!isPhone) {
  display.subscribe(() => {
    metrics = undefined;
  });
}

/** The measures of the window: the same record until the window changes. */
export function ScreenFunc(): ScreenMetrics {
  metrics ??= measure(display.getSize());
  return metrics;
}
