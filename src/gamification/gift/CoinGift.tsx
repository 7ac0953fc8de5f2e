import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { useFill } from "@/ui-framework/controls/useFill";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";

const COUNTING = 900;
/** Small coins that fly out around the big one: directions as shares of the distance. */
const FLIGHTS = [
  [-1, -0.4],
  [-0.6, -1],
  [0, -1.2],
  [0.6, -1],
  [1, -0.4],
] as const;
const DISTANCE = 120;

/** The coins come in and are counted before the learner's eyes. */
export function CoinGift({ coin }: { coin: number }) {
  const [place] = useState(() => new Animated.Value(0));
  const { value } = useFill(100, COUNTING);
  useEffect(() => {
    animate(place, 1, "ring").start();
  }, [place]);
  const between = (from: number, to: number) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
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
        <Picture source={Images.COIN} width={128} />
        <DefaultText
          role="status"
          style={styles.number}
        >{`+${Math.round((coin * value) / 100)}`}</DefaultText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center" },
  flying: { position: "absolute" },
  coin: { alignItems: "center", gap: 8 },
  number: { color: paint.marker, fontSize: 63, lineHeight: 76, fontWeight: "800" },
});
