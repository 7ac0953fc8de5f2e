/*
 * Draws one tile of the check-in cycle: its number, a coin or a check mark, and the amount. The
 * parent decides which state the tile is in; the tile itself keeps just the scale for its short
 * growing animation.
 */
import Feather from "@expo/vector-icons/Feather";
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { coinStrings } from "../coins/coinStrings";

interface Props {
  /** From 0. */
  day: number;
  /**
   * Undefined while the amount isn't known; the tile then leaves its place blank, and the spoken
   * label skips it.
   */
  coin: number | undefined;
  /**
   * Independent of isToday: this one sets the fill and the check mark, the other just the border,
   * so today's tile can show both.
   */
  isDone: boolean;
  isToday: boolean;
  /** Its coins have just come in. */
  isNew: boolean;
}

/** One day of the check-in cycle, with the coins that it brings. */
export function CheckInDay({ day, coin, isDone, isToday, isNew }: Props) {
  const { surface, tint, textOnTint, text, secondaryText, hairline } = usePalette();
  // The initialiser makes the value once and state keeps it across renders. It starts at 1, so a
  // tile that isn't new stands at full size from the start.
  const [growth] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // Where motion is reduced the scale is left at 1, so the tile doesn't stay shrunken.
    if (!isNew || reducesMotion()) return;
    // The tile has to shrink first; from 1 to 1 there would be no movement to see.
    growth.setValue(0.7);
    animate(growth, 1, "enter").start();
  }, [isNew, growth]);
  // Days count from 0 in the code and from 1 on the screen, so day 0 is shown, read out and given
  // its test ID as 1.
  const title = formatString(coinStrings.day, day + 1);
  return (
    <Animated.View
      testID={`CHECK_IN_DAY_${day + 1}`}
      accessible
      aria-label={[title, coin && `+${coin}`, isDone && coinStrings.done].filter(Boolean).join(", ")}
      style={[
        styles.day,
        {
          backgroundColor: isDone ? tint : surface,
          borderColor: isToday ? paint.accent : hairline,
          transform: [{ scale: growth }],
        },
      ]}
    >
      <DefaultText kind="small" style={{ color: isDone ? textOnTint : secondaryText }}>
        {day + 1}
      </DefaultText>
      {isDone ? (
        <View style={styles.check}>
          <Feather name="check" size={18} color={paint.white} />
        </View>
      ) : (
        <Picture source={Images.COIN} width={28} />
      )}
      <DefaultText kind="label" style={{ color: isDone ? textOnTint : text }}>
        {coin === undefined ? "" : `+${coin}`}
      </DefaultText>
    </Animated.View>
  );
}

/**
 * The round mark is as wide as the coin picture it replaces, and its radius of 14 is half its
 * side, which makes it a circle.
 */
const styles = StyleSheet.create({
  day: {
    flex: 1,
    minHeight: 92,
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderWidth: 2,
    borderRadius: 12,
    paddingVertical: 8,
  },
  check: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.right,
  },
});
