import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { corners, elevation } from "@/core/theme/measures";
import { animate } from "@/ui-framework/styles/animate";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { PopupColors } from "./getPopupColors";
import type { PopupRequest } from "./PopupRequest";
import { CARD_HEIGHT, placeCard } from "./placeCard";

interface Props {
  args: PopupRequest;
  screenLayout: Layout;
  colors: PopupColors;
  children: ReactNode;
}

/** The card over a text. */
export const LookupCard = observer(function LookupCard({ args, screenLayout, colors, children }: Props) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = animate(place, 1, "enter");
    animation.start();
    return () => animation.stop();
  }, [place]);
  const { top, left, width } = placeCard(args, screenLayout);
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
    height: CARD_HEIGHT,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: corners.lessonCard,
    ...elevation.floating,
  },
});
