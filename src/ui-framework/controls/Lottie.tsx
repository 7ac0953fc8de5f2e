import type { ComponentType } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/core/theme/Screen";
import { LoadingLines } from "./LoadingLines";

interface Props {
  /** A moving drawing; the app's loading animation when none is given. */
  icon?: ComponentType<{ size: number }>;
  size?: number;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** Plays an animation over the middle of its parent. */
export function Lottie({ icon: Icon = LoadingLines, size = 0, style, iconStyle }: Props) {
  return (
    <View style={[overlay, style]}>
      <View style={iconStyle}>
        <Icon size={Math.max(size, Screen.responsiveHeight(50))} />
      </View>
    </View>
  );
}

const { overlay } = StyleSheet.create({
  overlay: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 100,
    alignItems: "center",
    justifyContent: "center",
  },
});
