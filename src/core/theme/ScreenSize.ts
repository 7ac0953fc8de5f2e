import { ScreenFunc } from "../screen/ScreenFunc";

// Small phones shrink what was drawn for 375 points. Larger windows show more rather than everything larger.
const GROWTH = 0.15;
const soften = (rate: number) => (rate <= 1 ? rate : Math.min(1 + (rate - 1) * GROWTH, 1.25));

/** Turns sizes as drawn into sizes on this device. Read at each use: windows change. */
export const ScreenSize = {
  get width() {
    return ScreenFunc().width;
  },
  get isLargeView() {
    return ScreenFunc().isLargeView;
  },
  get rateScreen() {
    return soften(ScreenFunc().rateScreen);
  },
  responsiveWidth: (size: number) => Math.round(size * ScreenSize.rateScreen),
  responsiveHeight: (size: number) => Math.round(size * soften(ScreenFunc().hBase / 667)),
  responsiveFontSize: (size: number) => Math.round(size * ScreenSize.rateScreen),
};
