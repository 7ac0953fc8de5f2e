import type { Animated } from "react-native";

/** Over this distance a part of the bar comes or goes. */
const FADE = 50;
const BAR_AND_TEXTS = 200;

/** The styles of a header of this height that follow the scrolling. */
export function followScroll(offset: Animated.Value, height: number) {
  const fadeBetween = (from: number, to: number, start = height) => ({
    opacity: offset.interpolate({
      inputRange: [start, start + FADE],
      outputRange: [from, to],
      extrapolate: "clamp",
    }),
  });
  const inputRange = [-height, 0, height];
  return {
    /** Slower than the list, and growing when that is pulled down. */
    transformBg: {
      transform: [
        { translateY: offset.interpolate({ inputRange, outputRange: [height / 2, 0, -height / 3] }) },
        { scale: offset.interpolate({ inputRange, outputRange: [2, 1, 1] }) },
      ],
    },
    /** The bar is solid before the words on the picture reach it. */
    opacityBar: fadeBetween(0, 1, Math.max(height - BAR_AND_TEXTS, 0)),
    opacityTextBack: fadeBetween(1, 0),
    opacityPlayButton: fadeBetween(0, 1),
  };
}
