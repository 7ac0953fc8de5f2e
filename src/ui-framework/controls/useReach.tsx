import { type ReactNode, useState } from "react";
import {
  type Insets,
  type LayoutChangeEvent,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { TOUCH_TARGET } from "@/core/theme/measures";

interface Reach {
  hitSlop?: Insets;
  measure?(event: LayoutChangeEvent): void;
  area?: ReactNode;
}

function useMeasuredReach(least: number) {
  const getLack = (size: number) => Math.max(Math.ceil((TOUCH_TARGET - size) / 2), least);
  const [across, setAcross] = useState(least);
  const [down, setDown] = useState(least);
  const hitSlop: Insets = { left: across, right: across, top: down, bottom: down };
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setAcross(getLack(layout.width));
    setDown(getLack(layout.height));
  };
  return { hitSlop, measure };
}

/** Browsers know no reach beyond the edges, but a child that stands out. It needs no measuring. */
const useDrawnReach = () => ({ area: <View style={styles.area} /> });

const useAnyReach: (least: number) => Reach = Platform.OS === "web" ? useDrawnReach : useMeasuredReach;

const isEnough = (size: unknown) => typeof size === "number" && size >= TOUCH_TARGET;

/** Lets a control of any size be touched on 44 by 44 points around its middle. */
export function useReach(least: number, { width, minWidth, height, minHeight }: ViewStyle): Reach {
  const reach = useAnyReach(least);
  // A long list has hundreds of controls, most of them large enough by their style.
  return isEnough(minWidth ?? width) && isEnough(minHeight ?? height) ? { hitSlop: reach.hitSlop } : reach;
}

const styles = StyleSheet.create({
  area: {
    position: "absolute",
    left: "50%",
    top: "50%",
    width: "100%",
    height: "100%",
    minWidth: TOUCH_TARGET,
    minHeight: TOUCH_TARGET,
    transform: [{ translateX: "-50%" }, { translateY: "-50%" }],
  },
});
