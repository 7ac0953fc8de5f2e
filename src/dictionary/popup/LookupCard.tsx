/*
 * Draws the frame of the look-up card, puts it at the given place and lets it fade in while it
 * rises. The same `close` serves the swipe and the dialog handling. The content comes from the
 * parent as children.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { corners, elevation } from "@/core/theme/measures";
import { access } from "@/platform/access";
import { useSwipeDown } from "@/ui-framework/controls/useSwipeDown";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import type { PopupColors } from "./initThemeStyle";
import type { Place } from "./placeCard";

interface Props {
  label: string;
  place: Place;
  colors: PopupColors;
  close?(): void;
  children: ReactNode;
}

/** How far it comes up as it appears. */
const RISE = 24;

/** The card over a text. A swipe down closes it. */
export function LookupCard({ label, place, colors, close, children }: Props) {
  // The function makes the value once, and the state keeps it, so a new render does not start the
  // entrance again.
  const [entrance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = animate(entrance, 1, "enter");
    animation.start();
    return () => animation.stop();
  }, [entrance]);
  // This shift by the finger is added to the rise in the transform, so a swipe works even during
  // the entrance.
  const { translateY, panHandlers } = useSwipeDown(close);
  const card = access.useDialog({ close, isModal: false, subject: label });
  // Halfway, at 0.5, the card stands 12 below its place. With reduced motion both ends are 0, and
  // only the opacity changes.
  const rise = entrance.interpolate({ inputRange: [0, 1], outputRange: [reducesMotion() ? 0 : RISE, 0] });
  return (
    <Animated.View
      ref={card}
      {...panHandlers}
      testID="LOOKUP_CARD"
      role="dialog"
      aria-label={label}
      style={[
        styles.card,
        { ...place, backgroundColor: colors.backgroundColor },
        { opacity: entrance, transform: [{ translateY }, { translateY: rise }] },
        // Over a dark page no shadow shows where the card ends.
        { borderColor: colors.progressFull },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: "absolute",
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: corners.lessonCard,
    userSelect: "none",
    ...elevation.floating,
  },
});
