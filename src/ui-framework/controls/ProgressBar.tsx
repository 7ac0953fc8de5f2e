import { View } from "react-native";
import { motion } from "@/core/theme/motion";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { describeProgress } from "./describeProgress";
import { useFill } from "./useFill";

interface Props {
  /** From 0 to 100. */
  fillValue: number;
  /** 8 points; goals have 12. */
  height?: number;
  color?: string;
  /** Of the part that is still to fill. */
  trackColor?: string;
  /** Divides the bar, as for goals that are reached in steps. */
  parts?: number;
  isAnimation?: boolean;
  /** What a screen reader says before the share. Without it the bar is decoration. */
  label?: string;
}

export function ProgressBar(props: Props) {
  const { fillValue, height = 8, color, trackColor, parts = 1, isAnimation, label } = props;
  const { outline, surface } = usePalette();
  const { value } = useFill(fillValue, isAnimation ? motion.ring.duration : 0);
  return (
    <View
      {...describeProgress(label, fillValue)}
      style={{ height, borderRadius: height / 2, backgroundColor: trackColor ?? outline, overflow: "hidden" }}
    >
      <View
        style={{
          width: `${value}%`,
          height,
          borderRadius: parts > 1 ? 0 : height / 2,
          backgroundColor: color ?? paint.accent,
        }}
      />
      {Array.from({ length: parts - 1 }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the gaps have nothing but their place
          key={index}
          style={{
            position: "absolute",
            left: `${((index + 1) / parts) * 100}%`,
            width: 2,
            height,
            marginLeft: -1,
            backgroundColor: surface,
          }}
        />
      ))}
    </View>
  );
}
