import { type ReactNode, useLayoutEffect, useState } from "react";
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Arrivals, Expecting } from "@/core/theme/arrivals";
import { animate, reducesMotion } from "../styles/animate";
import { TouchRest } from "./TouchRest";

const RISE = 24;

interface Props {
  /** Names what is shown: each new one enters. Without it, that happens once. */
  step?: string | number;
  /** It makes room for the next one. */
  isLeaving?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Lets a question, a card or a result enter and leave. What has just entered takes no touch at first, which was meant
 * for the one before.
 */
export function Transition({ step, isLeaving = false, style, children }: Props) {
  const [place] = useState(() => new Animated.Value(0));
  const [arrivals] = useState(() => new Arrivals());
  // Before it is painted: the new one must not flash up in the place of the old.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step enters
  useLayoutEffect(() => {
    if (isLeaving) {
      const leaving = animate(place, 0, "leave");
      leaving.start();
      return () => leaving.stop();
    }
    place.setValue(0);
    const entering = animate(place, 1, "enter");
    const cancel = arrivals.whenComplete(() => entering.start());
    return () => {
      cancel();
      entering.stop();
    };
  }, [place, arrivals, step, isLeaving]);
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View
      style={[
        styles.fill,
        style,
        { opacity: place },
        reducesMotion() ? undefined : { transform: [{ translateY }] },
      ]}
    >
      <Expecting value={arrivals.expect}>{children}</Expecting>
      <TouchRest key={`${step} ${isLeaving}`} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
