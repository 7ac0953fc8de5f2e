/*
 * Draws two bars, one above the other, that fill from left to right in turn, over and over. A
 * single animated value runs from 0 to 1 in each round, and each bar maps its own part of that
 * round to its movement.
 */
import { useEffect, useState } from "react";
import { Animated, type ColorValue, Easing, StyleSheet, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import { reducesMotion } from "../styles/animate";
import { paint } from "../styles/paint";

interface Props {
  size?: number;
  /** One colour for both lines, where the two of the app would not show. */
  color?: ColorValue;
}

/**
 * In milliseconds. With the ranges passed below, the first line is written from 70 to 560 and the
 * second from 560 to 980; both then stand full until 1400.
 */
const ROUND = 1400;

/** A subtitle and its translation being written: how the app waits. */
export function LoadingLines({ size = 34, color }: Props) {
  const [written] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver can animate `transform` and `opacity` but not `width`, so the ink slides
    // in behind a clipped edge instead of growing.
    const timing = { duration: ROUND, easing: Easing.linear, useNativeDriver: Platform.OS !== "web" };
    const animation = Animated.loop(Animated.timing(written, { toValue: 1, ...timing }));
    animation.start();
    return () => animation.stop();
  }, [written]);

  const height = size * 0.17;
  // `from` and `to` are shares of a round and must rise between 0 and 1, as `interpolate` needs
  // ordered input. With reduced motion they go unused, and both lines fade together.
  const line = (length: number, ground: ColorValue, from: number, to: number) => (
    <View style={{ width: size * length, height, borderRadius: height / 2, overflow: "hidden" }}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: ground, opacity: 0.2 }]} />
      <Animated.View
        style={[
          styles.ink,
          { borderRadius: height / 2, backgroundColor: ground },
          reducesMotion()
            ? { opacity: written.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.3, 1] }) }
            : {
                transform: [
                  {
                    translateX: written.interpolate({
                      inputRange: [0, from, to, 1],
                      outputRange: [-size * length, -size * length, 0, 0],
                    }),
                  },
                ],
              },
        ]}
      />
    </View>
  );
  return (
    <View aria-hidden style={{ width: size, gap: height }}>
      {line(1, color ?? paint.accent, 0.05, 0.4)}
      {line(0.7, color ?? paint.marker, 0.4, 0.7)}
    </View>
  );
}

const styles = StyleSheet.create({ ink: { width: "100%", height: "100%" } });
