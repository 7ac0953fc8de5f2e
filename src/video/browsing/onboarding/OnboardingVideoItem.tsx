/*
 * Draws one suggested video as a card that can be pressed: a cover with the length laid over it,
 * and up to two lines of title below. It keeps no state and leaves the press to its parent.
 */
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { FirstVideo } from "./OnboardingVideoParams";

interface Props {
  video: FirstVideo;
  /**
   * Gets no video, so the parent has to bind the one it means.
   */
  onClick(): void;
}

export function OnboardingVideoItem({ video, onClick }: Props) {
  const { videoId, image, timestamp, title } = video;
  const { tint, text } = usePalette();
  // Without an image the tinted frame still holds its place. Its height comes from the width
  // alone: 264 at 16 to 9 gives 148.5, so the row does not jump when pictures arrive.
  return (
    <Touchable testID={`FIRST_VIDEO_${videoId}`} shrinks style={styles.item} onPress={onClick}>
      <View style={[styles.frame, { backgroundColor: tint }]}>
        {image ? <Picture source={{ uri: link(image) }} fit="cover" style={styles.picture} /> : null}
        <DefaultText kind="small" style={styles.length}>
          {timestamp}
        </DefaultText>
      </View>
      <DefaultText kind="name" numberOfLines={2} style={{ color: text }}>
        {title}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Narrow enough to show that another one follows.
  item: { width: 264, gap: 8 },
  frame: { aspectRatio: 16 / 9, borderRadius: corners.cover, overflow: "hidden" },
  picture: { width: "100%", height: "100%" },
  length: {
    position: "absolute",
    right: 8,
    bottom: 8,
    borderRadius: corners.thumbnail,
    paddingHorizontal: 6,
    color: paint.white,
    backgroundColor: fade(paint.shade, 0.2),
  },
});
