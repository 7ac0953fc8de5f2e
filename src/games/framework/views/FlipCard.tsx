import { type ReactNode, useEffect, useState } from "react";
import { Animated, Pressable, StyleSheet } from "react-native";
import { motion } from "@/core/theme/motion";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";

interface Props {
  isTurned: boolean;
  /** Nothing else turns it. Otherwise screen readers read its texts one by one, and turn it by the button beside it. */
  isButton?: boolean;
  /** It takes the whole height that is left. */
  fills?: boolean;
  onPress?(): void;
  front: ReactNode;
  back: ReactNode;
}

/** How long it takes until the other side is in view. */
export const TURN_DURATION = motion.press.duration + motion.leave.duration;

/** A card with two sides. A touch beside its controls turns it. */
export function FlipCard({ isTurned, isButton = false, fills = false, onPress, front, back }: Props) {
  /** 1: on its edge. */
  const [place] = useState(() => new Animated.Value(0));
  /** The side in view: it changes while the card stands on its edge. */
  const [isBack, setIsBack] = useState(isTurned);
  useEffect(() => {
    if (isBack === isTurned) return;
    if (isTurned) soundEffects.playSoundFlip();
    animate(place, 1, "press").start(({ finished }) => {
      if (finished) setIsBack(isTurned);
    });
  }, [place, isTurned, isBack]);
  useEffect(() => {
    if (isBack === isTurned) animate(place, 0, "leave").start();
  }, [place, isTurned, isBack]);
  const rotateY = place.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "90deg"] });
  const opacity = place.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Animated.View
      style={[
        styles.card,
        fills ? styles.fill : undefined,
        reducesMotion() ? { opacity } : { transform: [{ perspective: 1200 }, { rotateY }] },
      ]}
    >
      <Pressable
        accessible={isButton}
        role={isButton ? "button" : undefined}
        tabIndex={isButton ? 0 : -1}
        style={[styles.card, fills ? styles.fill : undefined]}
        onPress={onPress}
      >
        {isBack ? back : front}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ card: { flexShrink: 1, width: "100%" }, fill: { flex: 1 } });
