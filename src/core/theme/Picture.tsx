import Feather from "@expo/vector-icons/Feather";
import { Image } from "expo-image";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useArrival } from "./arrivals";
import type { PictureSource } from "./PictureSource";

interface Props {
  source: PictureSource;
  /** Takes the place of a picture that does not load. */
  fallback?: PictureSource;
  /** Icons have a size of their own; drawings need at least a width. */
  width?: number;
  height?: number;
  /** "cover" fills the frame and may cut the edges. */
  fit?: "contain" | "cover";
  /** Draws all of the picture in this colour. */
  tintColor?: string;
  onError?(): void;
  /** What a screen reader says. Without it the picture is decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Draws an entry of `Images`, `scenes` or `tovi`: `<Picture source={Images.WONDER} width={96} />`. */
export function Picture(props: Props) {
  const {
    fallback,
    width,
    height = width,
    fit = "contain",
    tintColor,
    onError,
    label,
    style,
    testID,
  } = props;
  const [failedUri, setFailedUri] = useState<string>();
  const uri = typeof props.source === "object" && "uri" in props.source ? props.source.uri : undefined;
  const source = fallback && uri !== undefined && uri === failedUri ? fallback : props.source;
  const isIcon = typeof source === "object" && "icon" in source;
  const arrive = useArrival(!isIcon);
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
        <Image
          source={source}
          accessibilityLabel=""
          contentFit={fit}
          tintColor={tintColor}
          recyclingKey={uri}
          style={styles.drawing}
          onLoad={arrive}
          onError={() => {
            setFailedUri(uri);
            onError?.();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  drawing: { width: "100%", height: "100%" },
});
