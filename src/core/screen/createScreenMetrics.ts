/*
 * Turns the raw sizes of a window and its screen into one flat record of measures and rounding
 * functions. It keeps no state: the caller decides whether the sizes are put upright first, and
 * passes in the heights of the bars. Scaled lengths rest on the shorter and longer side, so they
 * survive a turn, while `wUnit`, `hUnit` and `isLandscapeView` follow width and height as given.
 */
import type { DisplaySize } from "@/platform/display/types";

const DESIGN = { width: 375, height: 667 };

interface Bars {
  statusBarH: number;
  isStatusBarTranslucent: boolean;
  /** The safe area below the status bar. */
  top: number;
}

/** Sizes and scale factors of a window, for layouts drawn on 375 by 667 points. */
export function createScreenMetrics({ window, screen }: DisplaySize, bars: Bars) {
  const { width, height, fontScale } = window;
  const wBase = Math.min(width, height);
  const hBase = Math.max(width, height);
  const rateScreen = wBase / DESIGN.width;
  // Compares diagonals, so that text follows both dimensions: a window of 750 by 1334 gives 2.
  const fontRate = Math.hypot(width, height) / Math.hypot(DESIGN.width, DESIGN.height);
  // Measured along the longer side even in a lying window: 40 on a side of 800 gives 48.
  const responsiveHeight = (size: number) => Math.round((size * hBase) / DESIGN.height);
  // Stays 0 unless the bar is translucent; the header height and the top padding both include it.
  const statusBarMarginH = bars.isStatusBarTranslucent ? bars.statusBarH : 0;
  const headerTrueHeight = responsiveHeight(40);
  return {
    width,
    height,
    scale: window.scale,
    screenWidth: screen.width,
    screenHeight: screen.height,
    portraitWidth: wBase,
    portraitHeight: hBase,
    portraitScreenWidth: Math.min(screen.width, screen.height),
    portraitScreenHeight: Math.max(screen.width, screen.height),
    wBase,
    hBase,
    widthStand: DESIGN.width,
    wUnit: width / DESIGN.width,
    hUnit: height / DESIGN.height,
    fontRate: rateScreen,
    rateScreen,
    responsiveWidth: (size: number) => Math.round(size * rateScreen),
    responsiveHeight,
    // Text that the learner has enlarged grows by a third of that, so that rows still hold it.
    responsiveFontSize: (size: number) => Math.round((size * fontRate) / ((2 * fontScale + 1) / 3)),
    // Takes the learner's enlargement out entirely: at a `fontRate` of 1 and a `fontScale` of 2,
    // 16 becomes 8.
    responsiveNotAdjustFontSize: (size: number) => Math.round((size * fontRate) / fontScale),
    isLargeView: wBase >= 600,
    isLandscapeView: width > height,
    isTabletMode: wBase / hBase > 0.7,
    statusBarH: bars.statusBarH,
    statusBarMarginH,
    headerTrueHeight,
    headerHeight: statusBarMarginH + headerTrueHeight,
    safeTopPadding: bars.top + statusBarMarginH,
    keyBoardH: 216,
    rateImage: 0.5625,
  };
}

export type ScreenMetrics = ReturnType<typeof createScreenMetrics>;
