/*
 * Plays a short sequence: the cup rises, then the sound for the result starts together with the
 * stars. Two animated values, kept in state across renders, drive the cup and the stars. The
 * effect starts the sequence and stops both values when the component goes or the result changes.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import type { ResultType } from "./ResultType";

const SIZE = 120;
/**
 * Each left must differ, as it also serves as the React key.
 */
const STARS = [
  { left: 0, top: 52, size: 24 },
  { left: 24, top: 0, size: 32 },
  { left: 168, top: 12, size: 24 },
  { left: 192, top: 64, size: 32 },
];

/**
 * The record type demands a sound for each result, so a new ResultType does not compile without
 * one.
 */
const rewards: Record<ResultType, () => void> = {
  "GOOD JOB.": soundEffects.playGoodReward,
  "GREAT JOB.": soundEffects.playGreatReward,
  "EXCELLENT.": soundEffects.playExcellentReward,
};

/** A cup that rises, with stars around it. Without a result it is silent. */
export function CupStar({ resultType }: { resultType?: ResultType }) {
  const [rise] = useState(() => new Animated.Value(0));
  const [stars] = useState(() => new Animated.Value(0));
  useEffect(() => {
    animate(rise, 1, "ring").start(({ finished }) => {
      // Stopping the rise also calls back, with finished false; without this check a cup that is
      // taken away early would still sound.
      if (!finished) return;
      if (resultType) rewards[resultType]();
      animate(stars, 1, "page").start();
    });
    return () => {
      rise.stopAnimation();
      stars.stopAnimation();
    };
  }, [rise, stars, resultType]);
  // With reduced motion the cup and the stars fade in through opacity but neither move nor grow.
  const moves = !reducesMotion();
  // Halfway through the rise, at 0.5, the cup stands 12 below its place.
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <View aria-hidden style={styles.box}>
      <Animated.View style={{ opacity: rise, transform: moves ? [{ translateY }] : [] }}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 120 120">
          <Path
            d="M32 26H16c0 22 8 34 24 36M88 26h16c0 22-8 34-24 36"
            fill="none"
            stroke={paint.marker}
            strokeWidth={8}
            strokeLinecap="round"
          />
          <Path d="M30 14h60v24c0 22-12 38-30 38S30 60 30 38z" fill={paint.marker} />
          <Path d="M54 72h12v18H54z" fill={paint.orange} />
          <Path d="M40 90h40a6 6 0 0 1 6 6v10H34V96a6 6 0 0 1 6-6z" fill={paint.marker} />
          <Path
            d="M42 24v14c0 10 3 18 8 24"
            fill="none"
            stroke={paint.white}
            strokeWidth={5}
            strokeLinecap="round"
          />
        </Svg>
      </Animated.View>
      {STARS.map(({ left, top, size }) => (
        <Animated.View
          key={left}
          style={[styles.star, { left, top, opacity: stars, transform: moves ? [{ scale: stars }] : [] }]}
        >
          <Picture source={Images.STAR} width={size} />
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * The width is that of the star furthest right, 192 + 32 = 224. Stars are placed from the box's
 * corner, so a change here shifts them against the centred cup.
 */
const styles = StyleSheet.create({
  box: {
    width: 224,
    height: SIZE + 8,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "flex-end",
  },
  star: { position: "absolute" },
});
