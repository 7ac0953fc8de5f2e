/*
 * Draws a quick reply as a card that can be pressed, with an optional time label over the picture
 * and at most two lines of title below it. The reply's imageInfo gives the picture and the width
 * of the card, while the height of the picture is fixed.
 */
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { QuickReply } from "./QuickReplies";

const HEIGHT = 112;

/** A video as an answer: its picture with its length, and its title. */
export function VideoReply({ reply, onPress }: { reply: QuickReply; onPress(): void }) {
  const { text } = usePalette();
  const { title, timestamp, imageInfo } = reply;
  // Without imageInfo there is neither a picture nor a width, so the whole card is left out, title
  // included. The return stays below usePalette, since hooks must run in each render.
  if (!imageInfo) return null;
  return (
    <Card style={[styles.card, { width: imageInfo.width }]} onPress={onPress}>
      <View>
        <Picture source={imageInfo.url} fit="cover" style={styles.picture} />
        {timestamp ? (
          <DefaultText kind="small" style={styles.length}>
            {timestamp}
          </DefaultText>
        ) : null}
      </View>
      <DefaultText kind="label" numberOfLines={2} style={[styles.title, { color: text }]}>
        {title}
      </DefaultText>
    </Card>
  );
}

/**
 * The length is placed against the View around the picture and not against the card, so a longer
 * title doesn't move it.
 */
const styles = StyleSheet.create({
  card: { overflow: "hidden" },
  picture: { width: "100%", height: HEIGHT },
  length: {
    position: "absolute",
    right: 6,
    bottom: 6,
    borderRadius: corners.thumbnail,
    paddingHorizontal: 5,
    color: paint.white,
    backgroundColor: paint.shade,
  },
  title: { padding: 8 },
});
