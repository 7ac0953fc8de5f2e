/*
 * Draws a clip as a card that can be pressed as a whole. Picture, shade and texts are stacked in
 * the order in which they are written, so the shade has to stay between the other two to keep
 * white text readable on a bright picture.
 */
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LearnerLevelTag } from "@/ui-framework/controls/LearnerLevelTag";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { getTopicName } from "@/video/browsing/categories/getTopicName";

interface Props {
  /**
   * Goes through link before it is loaded, so it is given as the clip has it.
   */
  image: string;
  title: string;
  /**
   * Missing or 0 is shown as level 1.
   */
  difficulty?: number;
  /** The id of a topic. */
  primaryCategory?: string;
  /** In seconds. */
  duration: number;
  onClickBanner(): void;
}

/** The clip that the games are played with. */
export function BannerView(props: Props) {
  const { image, title, difficulty, primaryCategory, duration, onClickBanner } = props;
  // Without a topic the text below is empty but still drawn: its flex takes up the free width and
  // keeps the duration at the right edge.
  const topic = getTopicName(primaryCategory);
  return (
    <Touchable testID="CLIP_BANNER" shrinks style={styles.card} onPress={onClickBanner}>
      <Picture source={{ uri: link(image) }} fit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <DefaultText kind="title" numberOfLines={3} style={styles.text}>
        {title}
      </DefaultText>
      <View style={styles.row}>
        <LearnerLevelTag level={difficulty || 1} showDisplayName textStyle={styles.text} />
        <DefaultText kind="small" numberOfLines={1} style={[styles.text, styles.topic]}>
          {topic ? `| ${topic}` : ""}
        </DefaultText>
        <DefaultText kind="small" style={[styles.text, styles.duration]}>
          {formatTimeFromDuration(duration)}
        </DefaultText>
      </View>
    </Touchable>
  );
}

/**
 * The texts sit at the bottom of a card at least 190 high, which grows with a long title. overflow
 * cuts the picture to the round corners, and the background colour is seen until the picture has
 * loaded.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 190,
    justifyContent: "flex-end",
    gap: 8,
    overflow: "hidden",
    borderRadius: corners.card,
    padding: 16,
    backgroundColor: paint.shade,
  },
  shade: { backgroundColor: fade(paint.shade, 0.5) },
  text: { color: paint.white },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  topic: { flex: 1 },
  duration: {
    borderRadius: corners.thumbnail,
    paddingHorizontal: 6,
    backgroundColor: fade(paint.shade, 0.4),
  },
});
