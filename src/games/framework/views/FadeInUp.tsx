/*
 * Runs one timed value from 0 to 1 on mount and draws both the opacity and the rise of its
 * children from it, so only a fresh mount plays it again.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { reducesMotion } from "@/ui-framework/styles/animate";

/** Lets a card come in from below, once: give it the card's `key`. */
export function FadeInUp({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== "web";
    const entrance = Animated.timing(opacity, {
      toValue: 1,
      duration: config.general.animationDuration,
      useNativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [opacity]);
  // Halfway, at 0.5, the card is half opaque and 12 below its place; with reduced motion it only
  // fades.
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [reducesMotion() ? 0 : 24, 0] });
  return <Animated.View style={[style, { opacity, transform: [{ translateY }] }]}>{children}</Animated.View>;
}
