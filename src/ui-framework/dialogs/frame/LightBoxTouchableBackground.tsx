import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type Edge, useSafeAreaInsets } from "react-native-safe-area-context";
import { fade } from "@/core/theme/changeColor";
import type { ObservableLightBox } from "../../models/ObservableLightBox";
import type { Layout } from "../../styles/Layout";
import { paint } from "../../styles/paint";

interface Props {
  screenLayout: Layout;
  observableLightBox: ObservableLightBox;
  style?: StyleProp<ViewStyle>;
  /** Where its content keeps clear of the system's bars and the notch: everywhere, when not given. */
  safeEdges?: readonly Edge[];
  enabled?: boolean;
  onPress?(): void;
  children?: ReactNode;
}

/** The night over the screen below a light box, which lays out what stands on it. */
export function LightBoxTouchableBackground(props: Props) {
  const { style, safeEdges, enabled = false, onPress, children } = props;
  const insets = useSafeAreaInsets();
  const inset = (edge: Edge) => (!safeEdges || safeEdges.includes(edge) ? insets[edge] : 0);
  const margins = {
    marginTop: inset("top"),
    marginRight: inset("right"),
    marginBottom: inset("bottom"),
    marginLeft: inset("left"),
  };
  // A colour deepens the veil, so it too reaches the display's edges.
  const { backgroundColor, ...layout } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={[styles.fill, { backgroundColor }]} onAccessibilityEscape={enabled ? onPress : undefined}>
      {/* Keyboards and screen readers close with Escape or its gesture, the back button or the controls inside. */}
      <Pressable
        aria-hidden
        focusable={false}
        tabIndex={-1}
        disabled={!enabled}
        style={({ pressed }) => [styles.veil, pressed ? { opacity: 0.9 } : undefined]}
        onPress={onPress}
      />
      <View pointerEvents="box-none" style={[styles.fill, margins, layout]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: fade(paint.shade, 0.38),
    cursor: "auto",
  },
});
