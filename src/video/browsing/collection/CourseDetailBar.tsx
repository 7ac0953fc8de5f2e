/*
 * Draws the bar that floats over a collection's picture and changes as the list is scrolled.
 * followScroll turns the scroll offset and the header's height into animated styles; the bar uses
 * the three opacities, and transformBg is meant for the picture. Opacity alone does not stop
 * touches, so isPastHeader decides alongside it which controls can be pressed. The buttons call
 * the screen delegate, except for those that leave the screen.
 */
import { observer } from "mobx-react-lite";
import { Animated, StyleSheet, View } from "react-native";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { browsingStrings } from "../browsingStrings";
import type { CourseDetailScreenDelegate } from "./CourseDetailScreenDelegate";
import type { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";

/** Over this distance a part of the bar comes or goes. */
const FADE = 50;
/**
 * Taken off the header's height to find the offset at which the bar's ground starts to appear.
 */
const BAR_AND_TEXTS = 200;

/** The styles of a header of this height that follow the scrolling. */
export function followScroll(offset: Animated.Value, height: number) {
  // Clamped, so the opacity rests at its end values outside the range. With a height of 300,
  // opacityTextBack is 1 up to an offset of 300, 0.5 at 325 and 0 from 350 on.
  const fadeBetween = (from: number, to: number, start = height) => ({
    opacity: offset.interpolate({
      inputRange: [start, start + FADE],
      outputRange: [from, to],
      extrapolate: "clamp",
    }),
  });
  // The stops are a pull down by the full height, rest, and a scroll by the full height. At a
  // height of 300 the picture moves by 150, 0 and -100 and is scaled by 2, 1 and 1. Nothing is
  // clamped here, so a longer pull enlarges it further.
  const inputRange = [-height, 0, height];
  // With a height of 300 the ground fades in between 100 and 150, before the name gives way to the
  // play button between 300 and 350. For headers lower than 200 the fade starts at 0, not at a
  // negative offset.
  return {
    /** Slower than the list, and growing when that is pulled down. */
    transformBg: {
      transform: [
        { translateY: offset.interpolate({ inputRange, outputRange: [height / 2, 0, -height / 3] }) },
        { scale: offset.interpolate({ inputRange, outputRange: [2, 1, 1] }) },
      ],
    },
    /** The bar is solid before the words on the picture reach it. */
    opacityBar: fadeBetween(0, 1, Math.max(height - BAR_AND_TEXTS, 0)),
    opacityTextBack: fadeBetween(1, 0),
    opacityPlayButton: fadeBetween(0, 1),
  };
}

interface Props {
  screen: OpenScreen<{ nameBack?: string }, ObservableCourseDetailScreen, CourseDetailScreenDelegate>;
  /** Left out where nothing is to move. */
  motion?: ReturnType<typeof followScroll>;
  /** The picture has been scrolled away. */
  isPastHeader: boolean;
}

/** Floats above a collection. Each control has a ground of its own, as it stands on the picture at first. */
export const CourseDetailBar = observer(function CourseDetailBar({ screen, motion, isPastHeader }: Props) {
  const { navigatorDelegate, observableScreen, passedProps, screenDelegate } = screen;
  const { isFavorited } = observableScreen;
  // Without it the middle part stays as an empty stretch that still keeps the other buttons at the
  // far end.
  const { nameBack } = passedProps;
  const leave = () => navigatorDelegate.dismissScreen();
  const { page, tint, textOnTint } = usePalette();
  // box-none lets touches between the controls through to the content beneath. Without motion no
  // opacity is set, so the ground is solid, the name stays pressable and the play button is left
  // out.
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { backgroundColor: page }, motion?.opacityBar]}
      />
      <BackButton color={textOnTint} style={{ backgroundColor: tint }} onPress={leave} />
      <Animated.View
        pointerEvents={motion && isPastHeader ? "none" : "box-none"}
        style={[styles.name, motion?.opacityTextBack]}
      >
        {nameBack ? (
          <Touchable testID="BACK_TEXT" style={[styles.pill, { backgroundColor: tint }]} onPress={leave}>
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
            onPress={screenDelegate.gotoDetailByStatus}
          />
        </Animated.View>
      ) : null}
      <IconButton
        testID="FAVORITE_BTN"
        icon="heart"
        kind={isFavorited ? "stage" : "tinted"}
        label={isFavorited ? browsingStrings.notFavorite : browsingStrings.favorite}
        onPress={screenDelegate.favoriteDelegate.toggleAddFavourite}
      />
      <IconButton
        testID="SHARE_BTN"
        kind="tinted"
        icon="share-2"
        label={browsingStrings.share}
        onPress={screenDelegate.share}
      />
    </View>
  );
});

/**
 * name takes the width left between the buttons and pill may shrink within it, so a long nameBack
 * is cut to one line and does not push the buttons out.
 */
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
