import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";

interface Props {
  size: number;
  color: string;
  /** From 0 to 1: the louder, the wider. */
  loudness: number;
}

/** Speech is never as loud as a microphone can take. */
const SPREAD = 2;
const WIDEST = 0.6;

/** Shows around the microphone that it hears something. */
export function RippleCircle({ size, color, loudness }: Props) {
  const [spread] = useState(() => new Animated.Value(0));
  useEffect(() => {
    animate(spread, Math.min(WIDEST, loudness * SPREAD), "press").start();
  }, [spread, loudness]);
  const scale = reducesMotion() ? 1 : Animated.add(1, spread);
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.ripple,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color, transform: [{ scale }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({ ripple: { position: "absolute", opacity: 0.35 } });
