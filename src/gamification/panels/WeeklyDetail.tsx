/*
 * Maps each day of the week to a WeekItem, in the order given. It prepares the texts for eye and
 * screen reader and confines animation and news to today, while WeekItem decides between ring,
 * check mark and icon.
 */
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { gamificationStrings } from "../gamificationStrings";
import type { WeekDay } from "./getWeek";
import { WeekItem } from "./WeekItem";

interface Props {
  /**
   * Each dayNum is a React key and must occur once; getWeek meets this with seven consecutive
   * days.
   */
  arrWeek: readonly WeekDay[];
  size?: number;
  /** Today's ring fills before the learner's eyes. */
  isAnimation?: boolean;
  /** Today has just reached its goal. */
  hasNews?: boolean;
}

const SIZE = 22;

/** The days of a week, each with the ring of its goal. */
export function WeeklyDetail({ arrWeek, size = SIZE, isAnimation, hasNews }: Props) {
  const { dayOfWeek, frozenDay } = gamificationStrings;
  return (
    <View style={styles.row}>
      {arrWeek.map(({ dayNum, label, value, point, isFrozen, isToday }) => {
        const points = formatNumber(point);
        const description = formatString(dayOfWeek, label, points);
        // Both flags are joined with isToday, so the other days stand still. A frozen day's
        // picture replaces its ring whatever its value, and the description adds the word for it,
        // since the picture alone tells a screen reader nothing.
        return (
          <WeekItem
            key={dayNum}
            label={label}
            value={value}
            point={points}
            icon={isFrozen ? <Picture source={Images.FREEZE} width={size} /> : undefined}
            size={size}
            isToday={isToday}
            isAnimation={isAnimation && isToday}
            isNew={hasNews && isToday}
            description={isFrozen ? `${description}, ${frozenDay}` : description}
          />
        );
      })}
    </View>
  );
}

/**
 * Aligned at the top, because a touched day grows by the line with its points; centred, its ring
 * would slip out of line with the others.
 */
const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "flex-start" } });
