import { type ReactNode, useState } from "react";
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { fade } from "@/core/theme/changeColor";
import { animate, reducesMotion } from "../styles/animate";
import { paint } from "../styles/paint";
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
const SHADE = fade(paint.shade, 0.86);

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
  const looks: ViewStyle = StyleSheet.flatten(style) ?? {};
  const { borderRadius } = looks;
  const reach = useReach(hitSlop, looks);
  // Most controls of a long list are never pressed, and what can move is dear to draw.
  const [wasPressed, setWasPressed] = useState(false);
  const Base = shrinks ? AnimatedPressable : Pressable;
  const scale =
    shrinks && !reducesMotion()
      ? pressed.interpolate({ inputRange: [0, 1], outputRange: [1, 0.98] })
      : undefined;
  return (
    <Base
      role={role}
      hitSlop={reach.hitSlop}
      {...rest}
      style={[style, scale ? { transform: [{ scale }] } : undefined]}
      onLayout={
        reach.measure
          ? (event) => {
              reach.measure?.(event);
              rest.onLayout?.(event);
            }
          : rest.onLayout
      }
      onPressIn={(event) => {
        setWasPressed(true);
        animate(pressed, 1, "press").start();
        rest.onPressIn?.(event);
      }}
      onPressOut={(event) => {
        animate(pressed, 0, "press").start();
        rest.onPressOut?.(event);
      }}
    >
      {wasPressed ? (
        <Animated.View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { borderRadius, backgroundColor: pressedColor, opacity: pressed }]}
        />
      ) : null}
      {reach.area}
      {children}
    </Base>
  );
}
