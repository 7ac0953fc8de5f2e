/*
 * Animates the body of a light box from 0 to 1 and lists the running animation in the light-box
 * model until it ends. With reduced motion the movement is dropped and the body fades in.
 */
import { runInAction } from "mobx";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import type { ObservableLightBox } from "../../models/ObservableLightBox";
import { animate, reducesMotion } from "../../styles/animate";

interface Props {
  observableLightBox: ObservableLightBox;
  style?: StyleProp<ViewStyle>;
  /** Sheets rise from below; all else comes a little nearer. */
  entrance?: "near" | "rise";
  children?: ReactNode;
}

/** Brings the body of a light box in. It fades out with its screen. */
export function LightBoxAnimatableView(props: Props) {
  const { observableLightBox, style, entrance = "near", children } = props;
  // Kept in state so that redraws go on with the same value and don't restart the entrance.
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = animate(place, 1, entrance === "rise" ? "page" : "enter");
    // Listed before it starts, so the end callback finds it even if it finishes at once.
    runInAction(() => observableLightBox.pendingAnimations.push(animation));
    animation.start(() => observableLightBox.removePendingAnimation(animation));
    // Stopping also calls the end callback, which takes the animation off the list.
    return () => animation.stop();
  }, [place, entrance, observableLightBox]);

  // Halfway, at 0.5, a sheet is 160 below its place and another body has a scale of 0.97.
  const between = (from: number, to: number) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const transform = entrance === "rise" ? [{ translateY: between(320, 0) }] : [{ scale: between(0.94, 1) }];
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        style,
        entrance === "near" || reducesMotion() ? { opacity: place } : undefined,
        reducesMotion() ? undefined : { transform },
      ]}
    >
      {children}
    </Animated.View>
  );
}
