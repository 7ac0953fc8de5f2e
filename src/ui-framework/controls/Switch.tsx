/*
 * Draws a track, a coloured layer that fades in over it and a knob that slides. One animated
 * number, 0 for off and 1 for on, drives both the fade and the slide, so the two stay in step.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { animate } from "../styles/animate";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";

/** How a switch looks. `SwitchRow` is the one to press. */
export function Switch({ value }: { value: boolean }) {
  const { decoration } = usePalette();
  // Begins at the current value, so a switch that is on when it first appears doesn't slide there.
  const [place] = useState(() => new Animated.Value(value ? 1 : 0));
  // The cleanup stops a running animation before the next one starts, and also when the switch
  // goes away.
  useEffect(() => {
    const animation = animate(place, value ? 1 : 0, "press");
    animation.start();
    return () => animation.stop();
  }, [place, value]);
  // The way of the knob is the track less its padding and the knob itself: 46 - 2 * 3 - 22 = 18.
  // It must follow when one of these sizes changes.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, 18] });
  return (
    <View style={[styles.track, { backgroundColor: decoration }]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.on, { backgroundColor: paint.accent, opacity: place }]}
      />
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 46, height: 28, borderRadius: 14, padding: 3 },
  on: { borderRadius: 14 },
  knob: {
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: paint.white,
    boxShadow: `0 1px 3px ${fade(paint.shade, 0.75)}`,
  },
});
