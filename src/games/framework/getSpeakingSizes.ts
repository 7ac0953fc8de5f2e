/*
 * Derives the sizes and vertical offsets of the speaking views from the current window and the
 * shared button height. The circle's numbers are constants; the rest is computed anew at each
 * call.
 */
import { Screen } from "@/core/theme/Screen";
import { getButtonHeight } from "@/core/theme/sharedStyles";
import { display } from "@/platform/display";

const overCircleSize = 100;
/**
 * With 100 outside, the ring is 5 wide, the circle 95 and the icon 47.5.
 */
const circleWidth = overCircleSize / 20;
const circleSize = overCircleSize - circleWidth;

/** What the views of the speaking games lay out with. Read it while drawing: windows change. */
export function getSpeakingSizes() {
  const { width, height } = display.getSize().window;
  const resultBttPadding = Screen.responsiveHeight(15);
  // The options start above the button and its padding; ctaY is half that height.
  const optionYBot = resultBttPadding + getButtonHeight();
  const ctaY = optionYBot / 2;
  return {
    rippleSize: Math.max(Math.min(width, height * 0.4), Screen.responsiveHeight(300)),
    overCircleSize,
    circleWidth,
    circleSize,
    iconSize: circleSize / 2,
    optionHeight: Screen.responsiveHeight(40),
    resultBttPadding,
    optionYBot,
    ctaY,
    skipY: ctaY / 2 - Screen.responsiveHeight(10),
  };
}
