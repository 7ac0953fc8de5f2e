/*
 * Lays a video's facts over its picture: the subtitle mark at the top left, the level at the
 * bottom left and the duration at the bottom right. Each is drawn only when there is something to
 * tell. The badge comes from the caller, who also decides where on the picture it lies.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LearnerLevelTag } from "@/ui-framework/controls/LearnerLevelTag";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsing/browsingStrings";
import { StillPicture } from "./StillPicture";

/**
 * VideoCard takes these over for its own props and passes them on, so a new one here can be given
 * to a card without a change there.
 */
export interface VideoPictureProps {
  image: string;
  /** As a clock shows it. */
  duration?: string;
  /** The id of its level; none is 0. */
  difficulty?: number;
  /** It has subtitles in the language that is learned. */
  isSupportLang?: boolean;
  /** Lies over the picture. */
  badge?: ReactNode;
}

/** The picture of a video in a list, with a fact in each corner. */
export function VideoPicture(props: VideoPictureProps & { style: StyleProp<ViewStyle> }) {
  // A missing level counts as 0, and the tag is drawn only above that.
  const { image, duration, difficulty = 0, isSupportLang, badge, style } = props;
  const { tint } = usePalette();
  // Later children lie over earlier ones: the picture comes first and the badge last. The tint
  // fills the frame while StillPicture still draws nothing. The caller's style comes last and so
  // wins over the frame's.
  return (
    <View style={[styles.frame, { backgroundColor: tint }, style]}>
      <StillPicture image={image} />
      {isSupportLang ? (
        <View role="img" aria-label={browsingStrings.hasSubtitles} style={[styles.label, styles.subtitles]}>
          <DefaultText kind="small" style={styles.text}>
            CC
          </DefaultText>
        </View>
      ) : null}
      {difficulty > 0 ? (
        <LearnerLevelTag level={difficulty} w={16} h={16} fSize={11} style={styles.level} />
      ) : null}
      {duration ? (
        <View style={[styles.label, styles.duration]}>
          <DefaultText kind="small" style={styles.text}>
            {duration}
          </DefaultText>
        </View>
      ) : null}
      {badge}
    </View>
  );
}

/**
 * The frame cuts off what goes past its round corners, the picture included. With only a width
 * given, the height follows from 16:9. The labels have a faint dark ground, so that white text can
 * be read on a bright picture.
 */
const styles = StyleSheet.create({
  frame: { aspectRatio: 16 / 9, borderRadius: corners.cover, overflow: "hidden" },
  label: {
    position: "absolute",
    paddingHorizontal: 5,
    borderRadius: corners.thumbnail,
    backgroundColor: fade(paint.shade, 0.2),
  },
  subtitles: { top: 4, left: 4 },
  level: { position: "absolute", left: 4, bottom: 4 },
  duration: { right: 4, bottom: 4 },
  text: { color: paint.white },
});
