import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { corners, elevation } from "@/core/theme/measures";
import { animate } from "@/ui-framework/styles/animate";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { PopupColors } from "./getPopupColors";
import type { PopupRequest } from "./PopupRequest";

interface Props {
  args: PopupRequest;
  screenLayout: Layout;
  colors: PopupColors;
  children: ReactNode;
}

/** It never changes while a word loads, so that nothing jumps under the finger. */
const HEIGHT = 216;
const MARGIN = 12;
const MAX_WIDTH = 480;

/** The card over a text: across a phone, and near the tapped word on wider windows. */
export const LookupCard = observer(function LookupCard({ args, screenLayout, colors, children }: Props) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = animate(place, 1, "enter");
    animation.start();
    return () => animation.stop();
  }, [place]);
  const width = Math.min(screenLayout.width - 2 * MARGIN, MAX_WIDTH);
  const left = Math.min(Math.max(args.left - width / 2, MARGIN), screenLayout.width - width - MARGIN);
  const top = Math.max(Math.min(args.top, screenLayout.height - HEIGHT - MARGIN), MARGIN);
  const scale = place.interpolate({ inputRange: [0, 1], outputRange: [0.97, 1] });
  return (
    <Animated.View
      testID="LOOKUP_CARD"
      role="dialog"
      aria-label={args.text}
      style={[
        styles.card,
        { top, left, width, backgroundColor: colors.backgroundColor, transform: [{ scale }] },
        // Over a dark page no shadow shows where the card ends.
        { borderColor: colors.progressFull },
      ]}
    >
      {children}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  card: {
    position: "absolute",
    height: HEIGHT,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: corners.lessonCard,
    ...elevation.floating,
  },
});
