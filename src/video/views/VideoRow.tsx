/*
 * Draws one pressable entry of a video list: a picture of fixed size, with the duration and a
 * badge laid over it, and beside it the title with an optional note. The theme comes in as a prop
 * and is turned into a palette, so the text colours and the ground behind the picture follow it.
 * The texts take whatever width the picture leaves.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { link } from "@/core/media/link";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  testID?: string;
  theme: Theme;
  image: string;
  title: string;
  /** As a clock shows it. */
  duration?: string;
  /**
   * Left out or empty, it takes no room, and the title alone is centred against the picture.
   */
  note?: string;
  /** Lies over the picture. */
  badge?: ReactNode;
  onPress(): void;
}

/** A video or scene in a list. */
export function VideoRow({ testID, theme, image, title, duration, note, badge, onPress }: Props) {
  const palette = getPalette(theme);
  return (
    <Touchable testID={testID} style={styles.row} onPress={onPress}>
      <View style={[styles.frame, { backgroundColor: palette.tint }]}>
        <Picture source={{ uri: link(image) }} width={WIDTH} height={HEIGHT} fit="cover" />
        {duration ? (
          <View style={styles.duration}>
            <DefaultText kind="small" style={styles.durationText}>
              {duration}
            </DefaultText>
          </View>
        ) : null}
        {badge}
      </View>
      <View style={styles.texts}>
        <DefaultText kind="name" numberOfLines={2} style={{ color: palette.text }}>
          {title}
        </DefaultText>
        {note ? (
          <DefaultText kind="note" numberOfLines={2} style={{ color: palette.note }}>
            {note}
          </DefaultText>
        ) : null}
      </View>
    </Touchable>
  );
}

/**
 * Change it together with HEIGHT: 128 by 72 is 16:9, as 128 / 16 = 8 and 72 / 9 = 8.
 */
const WIDTH = 128;
const HEIGHT = 72;
/**
 * The frame hides what overflows, which rounds the picture's corners too. The duration is placed
 * absolutely, 4 from the right and bottom edges, so it shifts nothing else.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 8, borderRadius: corners.cover },
  frame: { width: WIDTH, height: HEIGHT, borderRadius: corners.cover, overflow: "hidden" },
  duration: {
    position: "absolute",
    right: 4,
    bottom: 4,
    paddingHorizontal: 5,
    borderRadius: corners.thumbnail,
    backgroundColor: fade(config.styles.grayDarkest, 0.2),
  },
  durationText: { color: config.styles.white },
  texts: { flex: 1, gap: 2, justifyContent: "center" },
});
