import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** Longer than the pause within a double tap, and about as long as it takes to see what has appeared. */
const REST = 500;
/** Browsers make the click of a touch only after its end, for what lies there by then. */
const CLICK_DELAY = 100;

interface Props {
  /** How long the touches are kept away, in milliseconds. */
  duration?: number;
}

/**
 * Lies over what has just appeared and takes its first touches: the second one of a double tap must not answer a
 * question that nobody has read. Put it last into the view that it guards, with a `key` that changes with the content.
 */
export function TouchRest({ duration = REST }: Props) {
  const [isOver, setOver] = useState(false);
  const [isTouched, setTouched] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  if (isOver && !isTouched) return null;
  const endTouch = () => void setTimeout(() => setTouched(false), CLICK_DELAY);
  return (
    <View
      testID="TOUCH_REST"
      aria-hidden
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={() => setTouched(true)}
      onResponderRelease={endTouch}
      onResponderTerminate={endTouch}
    />
  );
}
