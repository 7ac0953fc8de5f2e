/*
 * Draws a gift of coins: a picture that grows and fades in, small coins that fly out from under it
 * and vanish, and the amount counting up below. One animated value, going from 0 to 1 after
 * mounting, drives the picture and the flying coins, while the number runs separately through
 * useRun.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { useRun } from "@/ui-framework/controls/useFill";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { gamificationStrings } from "../gamificationStrings";

const COUNTING = 900;
/** Small coins that fly out around the picture: directions as shares of the distance. */
const FLIGHTS = [
  [-1, -0.4],
  [-0.6, -1],
  [0, -1.2],
  [0.6, -1],
  [1, -0.4],
] as const;
/**
 * How far a share of 1 reaches: [-0.6, -1] ends 72 to the left of the start and 120 above it.
 */
const DISTANCE = 120;

interface Props {
  coin: number;
  /** What they are for, in place of a large coin. */
  picture?: ReactNode;
}

/** The coins come in and are counted before the learner's eyes. */
export function CoinGift({ coin, picture = <Picture source={Images.COIN} width={128} /> }: Props) {
  // The initializer runs once, so the same value lives as long as the component. A new one on each
  // render would start at 0 again and cut the animation off.
  const [place] = useState(() => new Animated.Value(0));
  const { value } = useRun(coin, COUNTING);
  useEffect(() => {
    animate(place, 1, "ring").start();
  }, [place]);
  const between = (from: number, to: number) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const { oneCoin, coinAmount } = gamificationStrings;
  // The text is cut at its placeholder so that the number between the halves can have its own,
  // larger style. A pattern like "{0} coins" gives "" before and " coins" after; an amount of 1 or
  // less takes the singular text.
  const [before, after] = (coin > 1 ? coinAmount : oneCoin).split("{0}");
  // The flying coins are positioned absolutely, so leaving them out for reduced motion does not
  // shift the rest. They are invisible at both ends of the run and fully opaque at a fifth of it.
  // The x share can serve as the key because it differs in all five flights.
  return (
    <View style={styles.area}>
      {reducesMotion()
        ? null
        : FLIGHTS.map(([x, y]) => (
            <Animated.View
              key={x}
              style={[
                styles.flying,
                {
                  opacity: place.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 1, 0] }),
                  transform: [
                    { translateX: between(0, x * DISTANCE) },
                    { translateY: between(0, y * DISTANCE) },
                  ],
                },
              ]}
            >
              <Picture source={Images.COIN} width={32} />
            </Animated.View>
          ))}
      <Animated.View style={[styles.coin, { opacity: place, transform: [{ scale: between(0.6, 1) }] }]}>
        {picture}
        <DefaultText role="status" kind="title" style={styles.unit}>
          {before}
          <DefaultText style={styles.number}>{`+${Math.round(value)}`}</DefaultText>
          {after}
        </DefaultText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center" },
  flying: { position: "absolute" },
  coin: { alignItems: "center", gap: 8 },
  // Phones give a line one height, whatever stands in it.
  unit: { color: paint.marker, lineHeight: 76 },
  number: { color: paint.marker, fontSize: 63, lineHeight: 76, fontWeight: "800" },
});
