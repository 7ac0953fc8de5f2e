import { Animated, StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  backgroundSource: PictureSource;
  title: string;
  /** Above the title, where it moves nothing. */
  note?: string;
  width: number;
  height: number;
  /** Of the list that begins with it. */
  scrollY: Animated.Value;
}

/** The picture at the top of a list. It stays in its place while the list slides over it. */
export function BackgroundHeader({ backgroundSource, title, note, width, height, scrollY }: Props) {
  const translateY = scrollY.interpolate({
    inputRange: [0, height],
    outputRange: [0, height],
    extrapolate: "clamp",
  });
  return (
    <View style={[styles.frame, { height }]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Picture source={backgroundSource} width={width} height={height} fit="cover" />
        <View style={styles.veil}>
          {note ? (
            <DefaultText kind="label" style={styles.note}>
              {note}
            </DefaultText>
          ) : null}
          <DefaultText role="heading" kind="title" style={styles.title}>
            {title}
          </DefaultText>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  veil: {
    position: "absolute",
    inset: 0,
    justifyContent: "flex-end",
    padding: 16,
    backgroundColor: fade(paint.shade, 0.5),
  },
  note: { color: paint.white },
  title: { fontSize: 24, lineHeight: 32, color: paint.white },
});
