import { Animated, StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { browsingStrings } from "../browsingStrings";
import type { followScroll } from "./followScroll";

interface Props {
  nameBack?: string;
  isFavorited: boolean;
  /** Left out where nothing is to move. */
  motion?: ReturnType<typeof followScroll>;
  /** The picture has been scrolled away. */
  isPastHeader: boolean;
  onBack(): void;
  onPlay(): void;
  onFavorite(): void;
  onShare(): void;
}

/** Floats above a collection. Each control has a ground of its own, as it stands on the picture at first. */
export function CourseDetailBar({ nameBack, isFavorited, motion, isPastHeader, ...actions }: Props) {
  const { page, tint, textOnTint } = usePalette();
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { backgroundColor: page }, motion?.opacityBar]}
      />
      <BackButton color={textOnTint} style={{ backgroundColor: tint }} onPress={actions.onBack} />
      <Animated.View
        pointerEvents={motion && isPastHeader ? "none" : "box-none"}
        style={[styles.name, motion?.opacityTextBack]}
      >
        {nameBack ? (
          <Touchable
            testID="BACK_TEXT"
            style={[styles.pill, { backgroundColor: tint }]}
            onPress={actions.onBack}
          >
            <DefaultText kind="label" numberOfLines={1} style={{ color: textOnTint }}>
              {nameBack}
            </DefaultText>
          </Touchable>
        ) : null}
      </Animated.View>
      {motion && isPastHeader ? (
        <Animated.View style={motion.opacityPlayButton}>
          <IconButton
            testID="BAR_PLAY_BTN"
            kind="tinted"
            icon="play"
            label={browsingStrings.startCollection}
            onPress={actions.onPlay}
          />
        </Animated.View>
      ) : null}
      <IconButton
        testID="FAVORITE_BTN"
        icon="heart"
        kind={isFavorited ? "stage" : "tinted"}
        label={isFavorited ? browsingStrings.notFavorite : browsingStrings.favorite}
        onPress={actions.onFavorite}
      />
      <IconButton
        testID="SHARE_BTN"
        kind="tinted"
        icon="share-2"
        label={browsingStrings.share}
        onPress={actions.onShare}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    padding: 6,
  },
  name: { flex: 1, flexDirection: "row" },
  pill: { flexShrink: 1, borderRadius: 16, paddingHorizontal: 12, paddingVertical: 6 },
});
