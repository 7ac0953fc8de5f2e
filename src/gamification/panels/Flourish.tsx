/*
 * One animated value running from 0 to 1 drives scale, turn and opacity together. When motion is
 * to be reduced, a plain fade takes the place of the spring and the transforms are left out.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated } from "react-native";
import { Platform } from "@/core/config/Platform";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";

interface Props {
  /** In milliseconds. */
  delay?: number;
  children: ReactNode;
}

/** Springs into its place, with a little sway. Kept for a day that has just reached its goal. */
export function Flourish({ delay = 0, children }: Props) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const spring = { toValue: 1, friction: 5, tension: 70, delay, useNativeDriver: Platform.OS !== "web" };
    const entrance = reducesMotion() ? animate(place, 1, "fade") : Animated.spring(place, spring);
    entrance.start();
    // Stopped on unmount, and before a new delay starts another entrance on the same value.
    return () => entrance.stop();
  }, [place, delay]);
  const rotate = place.interpolate({ inputRange: [0, 1], outputRange: ["-24deg", "0deg"] });
  // Fully opaque from 0.4 on; without the clamp, a place of 1 would give 2.5. The turn has no
  // clamp, so a spring overshooting to 1.1 sways 2.4 degrees past upright.
  const opacity = place.interpolate({ inputRange: [0, 0.4], outputRange: [0, 1], extrapolate: "clamp" });
  return (
    <Animated.View style={{ opacity, transform: reducesMotion() ? [] : [{ scale: place }, { rotate }] }}>
      {children}
    </Animated.View>
  );
}
