/*
 * Checks which sizes a layout gets on a phone and on a tablet, and when they are measured anew.
 * Each test loads the module through `start` with the device and first size it needs, then turns
 * the display and compares the records that `ScreenFunc` returns.
 */
import type { DisplaySize } from "@/platform/display/types";

const upright: DisplaySize = {
  window: { width: 375, height: 667, scale: 2, fontScale: 1 },
  screen: { width: 375, height: 667 },
};
const lying: DisplaySize = {
  window: { ...upright.window, width: 667, height: 375 },
  screen: { width: 667, height: 375 },
};

/** The module measures the device while it loads. */
function start(isTablet: boolean, size: DisplaySize) {
  // The module settles whether it runs on a phone while loading and keeps its record in a module
  // variable, so a copy left from an earlier test would answer with that test's device.
  jest.resetModules();
  jest.doMock("@/platform/device", () => ({ device: { platform: "ios", isTablet } }));
  // Required after the mock and from the same fresh registry as `ScreenFunc`, so that `setSize`
  // reaches the very display that `ScreenFunc` reads.
  const { display } = require("@/platform/display");
  display.setSize(size);
  const { ScreenFunc } = require("./ScreenFunc") as typeof import("./ScreenFunc");
  return { ScreenFunc, turn: (next: DisplaySize) => display.setSize(next) };
}

it("sizes drawn for 375 by 667 points stay as they are on such a screen", () => {
  const { responsiveWidth, responsiveHeight, responsiveFontSize } = start(false, upright).ScreenFunc();
  expect([responsiveWidth(17), responsiveHeight(17), responsiveFontSize(17)]).toEqual([17, 17, 17]);
});

it("a phone has upright sizes, also when it is started lying and when it is turned", () => {
  const { ScreenFunc, turn } = start(false, lying);
  const first = ScreenFunc();
  expect(first).toMatchObject({ width: 375, height: 667, isLandscapeView: false });
  turn(upright);
  expect(ScreenFunc()).toBe(first);
});

it("a tablet has the sizes of its window as it is now", () => {
  const { ScreenFunc, turn } = start(true, upright);
  expect(ScreenFunc().isLandscapeView).toBe(false);
  expect(ScreenFunc()).toBe(ScreenFunc());
  turn(lying);
  expect(ScreenFunc()).toMatchObject({ width: 667, height: 375, isLandscapeView: true, wBase: 375 });
});
