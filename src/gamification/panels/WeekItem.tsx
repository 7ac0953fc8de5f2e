import Feather from "@expo/vector-icons/Feather";
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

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
  /** What a screen reader says. */
  description?: string;
}

/** One day of the week. A touch shows its points, another hides them. */
export function WeekItem(props: Props) {
  const { label, value, point, icon, size = 22, isToday, isAnimation, description } = props;
  const [showPoint, setShowPoint] = useState(false);
  const { text, secondaryText } = usePalette();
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
        (value >= 100 ? (
          <View style={[styles.full, { width: size, height: size, borderRadius: size / 2 }]}>
            <Feather name="check" size={size * 0.64} color={paint.white} />
          </View>
        ) : (
          <CircularProgress
            size={size}
            strokeWidth={size / 10}
            fillValue={value}
            bgColor={paint.orange}
            isAnimation={isAnimation}
          />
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
