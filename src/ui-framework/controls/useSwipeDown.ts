import { useEffect, useRef, useState } from "react";
import { Animated, PanResponder } from "react-native";
import { animate } from "../styles/animate";

/** How far, or how fast, a view is drawn down to close. */
const FAR = 80;
const FAST = 0.6;
/** A finger that moves less is pressing something. */
const SLACK = 10;

/** Lets a view follow a finger downwards, and close when it is let go far enough. A grip takes every touch. */
export function useSwipeDown(close: (() => void) | undefined, isGrip = false) {
  const latest = useRef(close);
  useEffect(() => {
    latest.current = close;
  });
  const [swipe] = useState(() => {
    const translateY = new Animated.Value(0);
    const back = () => animate(translateY, 0, "leave").start();
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => isGrip,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > SLACK && dy > 2 * Math.abs(dx),
      onPanResponderMove: (_, { dy }) => translateY.setValue(Math.max(dy, 0)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if (latest.current && (dy > FAR || (dy > 0 && vy > FAST))) latest.current();
        else back();
      },
      onPanResponderTerminate: back,
    });
    return { translateY, panHandlers };
  });
  return swipe;
}
