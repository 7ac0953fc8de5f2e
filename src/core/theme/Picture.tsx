import Feather from "@expo/vector-icons/Feather";
import { Image } from "expo-image";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PictureSource } from "./PictureSource";

interface Props {
  source: PictureSource;
  /** Icons have a size of their own; drawings need at least a width. */
  width?: number;
  height?: number;
  /** "cover" fills the frame and may cut the edges. */
  fit?: "contain" | "cover";
  /** What a screen reader says. Without it the picture is decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Draws an entry of `Images`, `scenes` or `tovi`: `<Picture source={Images.WONDER} width={96} />`. */
export function Picture({ source, width, height = width, fit = "contain", label, style, testID }: Props) {
  const isIcon = typeof source === "object" && "icon" in source;
  return (
    <View
      accessible={Boolean(label)}
      accessibilityRole={label ? "image" : undefined}
      accessibilityLabel={label}
      aria-hidden={!label}
      style={[{ width, height }, styles.frame, style]}
      testID={testID}
    >
      {isIcon ? (
        <Feather name={source.icon} size={width ?? source.size} color={source.color} />
      ) : (
        <Image source={source} contentFit={fit} style={styles.drawing} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  drawing: { width: "100%", height: "100%" },
});
