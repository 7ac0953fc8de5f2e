import Feather from "@expo/vector-icons/Feather";
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { motion } from "@/core/theme/motion";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { Flourish } from "./Flourish";

interface Props {
  label: string;
  /** The share of the day's goal, in percent. */
  value: number;
  point: string;
  /** Shown in place of the ring. */
  icon?: ReactNode;
  size?: number;
  isToday?: boolean;
  isAnimation?: boolean;
  /** The goal has just been reached: the ring fills, and the check mark springs over it. */
  isNew?: boolean;
  /** What a screen reader says. */
  description?: string;
}

/** One day of the week. A touch shows its points, another hides them. */
export function WeekItem(props: Props) {
  const { label, value, point, icon, size = 22, isToday, isAnimation, isNew, description } = props;
  const [showPoint, setShowPoint] = useState(false);
  const { text, secondaryText } = usePalette();
  const ring = (
    <CircularProgress
      size={size}
      strokeWidth={size / 10}
      fillValue={value}
      bgColor={paint.orange}
      isAnimation={isAnimation}
    >
      {/* A full ring has a mark of its own. */}
      {isNew ? <View /> : undefined}
    </CircularProgress>
  );
  const full = (
    <View style={[styles.full, { width: size, height: size, borderRadius: size / 2 }]}>
      <Feather name="check" size={size * 0.64} color={paint.white} />
    </View>
  );
  return (
    <Pressable
      role="button"
      aria-label={description ?? label}
      aria-expanded={showPoint}
      hitSlop={10}
      style={styles.day}
      onPress={() => setShowPoint(!showPoint)}
    >
      {icon ??
        (value < 100 ? (
          ring
        ) : isNew ? (
          <View>
            {ring}
            <View style={StyleSheet.absoluteFill}>
              <Flourish delay={motion.ring.duration}>{full}</Flourish>
            </View>
          </View>
        ) : (
          full
        ))}
      <DefaultText
        kind="note"
        numberOfLines={1}
        style={[{ color: isToday ? text : secondaryText }, isToday ? styles.today : undefined]}
      >
        {label}
      </DefaultText>
      {showPoint ? (
        <DefaultText kind="small" style={{ color: secondaryText }}>
          {point}
        </DefaultText>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, minHeight: 44, alignItems: "center", gap: 6 },
  full: { alignItems: "center", justifyContent: "center", backgroundColor: paint.orange },
  today: { fontWeight: "700" },
});
