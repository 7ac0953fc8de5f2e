import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { Platform } from "@/core/config/Platform";
import { Transition } from "@/ui-framework/controls/Transition";
import { reducesMotion } from "@/ui-framework/styles/animate";

interface Props {
  animation: keyof typeof DURATION | null;
  /** The animation has ended. */
  onEnd(): void;
  children: ReactNode;
}

/** With `fadeOutDown` the answer is seen for a moment before its question leaves. */
const DURATION = { fadeOutDown: 900, shake: 400 };

const SHAKE = { inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1], outputRange: [0, -8, 8, -6, 6, 0] };
const FALL = { inputRange: [0, 0.7, 1], outputRange: [0, 0, 48] };
const FADE = { inputRange: [0, 0.7, 1], outputRange: [1, 1, 0] };

/** Lets a question enter, shakes it after a wrong answer, and lets it fade out when it is over. */
export function AnimatedQuestion({ animation, onEnd, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!animation) return;
    const duration = DURATION[animation];
    progress.setValue(0);
    const running = Animated.timing(progress, {
      toValue: 1,
      duration,
      useNativeDriver: Platform.OS !== "web",
    });
    running.start();
    // The clock decides, not the drawing: a hidden page draws nothing.
    const end = setTimeout(onEnd, duration);
    return () => {
      clearTimeout(end);
      running.stop();
      progress.setValue(0);
    };
  }, [animation, onEnd, progress]);
  const isLeaving = animation === "fadeOutDown";
  const transform = isLeaving
    ? [{ translateY: progress.interpolate(FALL) }]
    : [{ translateX: animation === "shake" ? progress.interpolate(SHAKE) : 0 }];
  return (
    <Transition>
      <Animated.View
        style={[
          styles.fill,
          { opacity: isLeaving ? progress.interpolate(FADE) : 1 },
          reducesMotion() ? undefined : { transform },
        ]}
      >
        {children}
      </Animated.View>
    </Transition>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
