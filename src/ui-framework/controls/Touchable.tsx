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
import { TOUCH_TARGET } from "@/core/theme/measures";
import { animate, reducesMotion } from "../styles/animate";

interface Props extends Omit<PressableProps, "style" | "children"> {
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
export function Touchable({ style, pressedColor = SHADE, shrinks = false, children, ...rest }: Props) {
  const [pressed] = useState(() => new Animated.Value(0));
  const { borderRadius, height } = StyleSheet.flatten(style) ?? {};
  const reach = typeof height === "number" ? Math.max((TOUCH_TARGET - height) / 2, 0) : 0;
  const scale = pressed.interpolate({ inputRange: [0, 1], outputRange: [1, 0.98] });
  return (
    <AnimatedPressable
      role="button"
      hitSlop={reach}
      {...rest}
      style={[style, shrinks && !reducesMotion() ? { transform: [{ scale }] } : undefined]}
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
      {/* Browsers know no reach beyond the edges, but a child that stands out. */}
      {reach > 0 ? <Animated.View style={[styles.reach, { top: -reach, bottom: -reach }]} /> : null}
      {children}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({ reach: { position: "absolute", left: 0, right: 0 } });
