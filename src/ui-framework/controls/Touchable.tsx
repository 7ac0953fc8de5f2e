import { type ReactNode, useState } from "react";
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { config } from "@/core/config/config";
import { fade } from "@/core/theme/changeColor";
import { animate, reducesMotion } from "../styles/animate";
import { useReach } from "./useReach";

interface Props extends Omit<PressableProps, "style" | "children" | "hitSlop"> {
  /** How far a finger may miss it on a phone, however large it is. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  /** Lies over the ground while pressed. */
  pressedColor?: string;
  /** Gives way a little under the finger. */
  shrinks?: boolean;
  children?: ReactNode;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
const SHADE = fade(config.styles.grayDarkest, 0.86);

/** What every control is pressed by: it answers the finger, and reaches beyond its edges when it is small. */
export function Touchable({
  role = "button",
  style,
  pressedColor = SHADE,
  shrinks = false,
  hitSlop = 0,
  children,
  ...rest
}: Props) {
  const [pressed] = useState(() => new Animated.Value(0));
  const { borderRadius } = StyleSheet.flatten(style) ?? {};
  const reach = useReach(hitSlop);
  const scale = pressed.interpolate({ inputRange: [0, 1], outputRange: [1, 0.98] });
  return (
    <AnimatedPressable
      role={role}
      hitSlop={reach.hitSlop}
      {...rest}
      style={[style, shrinks && !reducesMotion() ? { transform: [{ scale }] } : undefined]}
      onLayout={
        reach.measure
          ? (event) => {
              reach.measure?.(event);
              rest.onLayout?.(event);
            }
          : rest.onLayout
      }
      onPressIn={(event) => {
        animate(pressed, 1, "press").start();
        rest.onPressIn?.(event);
      }}
      onPressOut={(event) => {
        animate(pressed, 0, "press").start();
        rest.onPressOut?.(event);
      }}
    >
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { borderRadius, backgroundColor: pressedColor, opacity: pressed }]}
      />
      {reach.area}
      {children}
    </AnimatedPressable>
  );
}
