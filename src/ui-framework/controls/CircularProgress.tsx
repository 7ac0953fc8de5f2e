import Feather from "@expo/vector-icons/Feather";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { motion } from "@/core/theme/motion";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { describeProgress } from "./describeProgress";
import { useFill } from "./useFill";

interface Props {
  size?: number;
  /** From 0 to 100. */
  fillValue: number;
  strokeWidth?: number;
  strokeCap?: "butt" | "round";
  /** The colour that fills the ring. */
  bgColor?: string;
  /** The colour of the ring that is still to fill; none with null. */
  bgProcess?: string | null;
  isAnimation?: boolean;
  /** What a screen reader says before the share. Without it the ring is decoration. */
  label?: string;
  /** Shown inside; a full ring without it shows a check mark. */
  children?: ReactNode;
}

export function CircularProgress(props: Props) {
  const { size = 30, fillValue, strokeWidth = size / 10, strokeCap = "round", label, children } = props;
  const { outline } = usePalette();
  const { bgColor = paint.accent, bgProcess = outline } = props;
  const { value, finish } = useFill(fillValue, props.isAnimation ? motion.ring.duration : 0);
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: "none" };
  return (
    <View {...describeProgress(label, fillValue)} style={{ width: size, height: size }} onTouchStart={finish}>
      <View style={styles.ring}>
        <Svg width={size} height={size}>
          {bgProcess ? <Circle {...ring} stroke={bgProcess} /> : null}
          {value > 0 ? (
            <Circle
              {...ring}
              stroke={bgColor}
              strokeLinecap={strokeCap}
              strokeDasharray={`${(value / 100) * length} ${length}`}
            />
          ) : null}
        </Svg>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.inside, { padding: strokeWidth }]}>
        {children ?? (value >= 100 ? <Feather name="check" size={size * 0.45} color={bgColor} /> : null)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { transform: [{ rotate: "-90deg" }] },
  inside: { alignItems: "center", justifyContent: "center" },
});
