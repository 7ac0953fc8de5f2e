/*
 * Draws the learner's daily progress from an observable model and reports presses back through the
 * model's actions. Colours come from the palette, while the side margin and the gaps follow the
 * window width. Each figure goes through Amount, which joins picture and number under one spoken
 * label and is pressable only if it gets a handler. The check-in button sits at the far end,
 * pushed there by an empty flexible view.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { Images } from "@/core/theme/Images";
import { getListMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { typography } from "@/core/theme/typography";
import { CircularProgress } from "../controls/CircularProgress";
import { Touchable } from "../controls/Touchable";
import type { ObservableExpTopBar } from "../models/ObservableExpTopBar";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { topBarStrings } from "./topBarStrings";
import { useBarLine } from "./useBarLine";

/** Today's points with the ring of their goal, days in a row, coins, and the check-in with a dot until it is done. */
export const ExpTopBar = observer(function ExpTopBar({ topBar }: { topBar: ObservableExpTopBar }) {
  // These reads happen inside the observer, so a change to an observable one of them draws the bar
  // again.
  const { xp, coin, streak, fillValue, isCheckedIn, actions } = topBar;
  const { onPressCheckIn, onPressCoin } = actions;
  const { text, outline, accentText, tint } = usePalette();
  const { width } = useWindowDimensions();
  const margin = getListMargin(width);
  // Windows narrower than 375 get the tighter gap: 360 gives 10, while 375 itself already gives
  // 24.
  const gap = width < 375 ? 10 : 24;
  const amount = (value: number) => (
    <Text style={[looks.number, { color: text }]}>{formatNumber(value)}</Text>
  );
  // A streak of 0 is still drawn, because only undefined leaves it out. The flexible space is a
  // child of the row too, so it would add a second gap before the check-in button; its margin of
  // -gap takes one back, and that room stays free for the figures on a narrow window.
  return (
    <View style={[looks.row, useBarLine(), { paddingHorizontal: margin, gap }]}>
      <Amount label={`${topBarStrings.points}: ${formatNumber(xp)}`}>
        <CircularProgress
          size={34}
          strokeWidth={3.5}
          fillValue={fillValue}
          bgColor={accentText}
          bgProcess={outline}
        >
          <Picture source={Images.POINT} width={18} tintColor={accentText} />
        </CircularProgress>
        {amount(xp)}
      </Amount>
      {streak === undefined ? null : (
        <Amount label={`${topBarStrings.daysInARow}: ${streak}`}>
          <Picture source={Images.STREAK} width={22} />
          {amount(streak)}
        </Amount>
      )}
      <Amount label={`${topBarStrings.coins}: ${formatNumber(coin)}`} onPress={onPressCoin}>
        <Picture source={Images.COIN} width={22} />
        {amount(coin)}
      </Amount>
      <View style={[looks.space, { marginLeft: -gap }]} />
      {onPressCheckIn ? (
        <Pressable
          testID="CHECK_IN_BTN"
          role="button"
          aria-label={isCheckedIn ? topBarStrings.checkedIn : topBarStrings.checkIn}
          style={[looks.checkIn, { backgroundColor: tint }]}
          onPress={onPressCheckIn}
        >
          <Feather name={isCheckedIn ? "check" : "gift"} size={20} color={accentText} />
          {isCheckedIn ? null : <View style={looks.dot} />}
        </Pressable>
      ) : null}
    </View>
  );
});

/**
 * Without a handler the group is a plain view marked accessible, so a screen reader meets one
 * element with the label instead of a picture and a bare number. Callers therefore have to put the
 * value into the label as well as into the children.
 */
function Amount({ label, onPress, children }: { label: string; onPress?: () => void; children: ReactNode }) {
  return onPress ? (
    <Touchable aria-label={label} pressedColor="transparent" style={looks.amount} onPress={onPress}>
      {children}
    </Touchable>
  ) : (
    <View accessible role="img" aria-label={label} style={looks.amount}>
      {children}
    </View>
  );
}

/**
 * The dot is placed against the 44-point check-in circle: right 4 and width 8 put it between 32
 * and 40 across, on the upper right edge.
 */
const looks = StyleSheet.create({
  row: { minHeight: 56, flexDirection: "row", alignItems: "center" },
  amount: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  number: { fontFamily: typography.title.fontFamily, fontSize: 16, lineHeight: 24 },
  space: { flex: 1 },
  checkIn: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  dot: {
    position: "absolute",
    top: 2,
    right: 4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: paint.waiting,
  },
});
