import { View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** Where the path leaves what is above and reaches what is below. */
  from: number;
  to: number;
  width: number;
  height: number;
  isReached: boolean;
}

const SPACING = 15;
const MARGIN = 14;
/** How far the path bends away from a straight line. */
const BEND = 0.056;

/** The dotted way through a course. */
export function PathDots({ from, to, width, height, isReached }: Props) {
  const { outline } = usePalette();
  const steps = Math.round(Math.hypot(to - from, height - 2 * MARGIN) / SPACING);
  const dots = Array.from({ length: steps + 1 }, (_, index) => {
    const share = index / steps;
    const y = share + BEND * Math.sin(share * 2 * Math.PI);
    return { x: from + (to - from) * share, y: MARGIN + (height - 2 * MARGIN) * y };
  });
  return (
    <View aria-hidden style={{ width, height }}>
      <Svg width={width} height={height}>
        {dots.map(({ x, y }) => (
          <Circle key={y} cx={x} cy={y} r={3} fill={isReached ? paint.accent : outline} />
        ))}
      </Svg>
    </View>
  );
}
