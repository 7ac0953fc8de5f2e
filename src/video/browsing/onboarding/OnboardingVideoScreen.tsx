/*
 * Shows a light box with a row of suggested videos and a button for searching elsewhere. The
 * opener passes the videos and the callbacks; this code plays and searches nothing itself. Each
 * way out runs through one close function, which dismisses the box and then calls the opener back
 * if there is something to call.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { link } from "@/core/media/link";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";

/** As a list shows it. */
interface FirstVideo {
  /**
   * Serves as list key, map key and part of the test id, so it has to be unique among the videos
   * passed in.
   */
  videoId: string;
  image?: string;
  /** Its length, as a clock shows it. */
  timestamp: string;
  title: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ONBOARDING_VIDEO_SCREEN]: {
      /**
       * Shown in this order, and handed on in the same order through the map.
       */
      videos: readonly FirstVideo[];
      /** Takes the chosen video and all of them by their id. */
      goToVideo?(video: FirstVideo, videos: ReadonlyMap<string, FirstVideo>): void;
      /**
       * Optional like goToVideo: without it the search button merely closes the box.
       */
      goToSearchYt?(): void;
    };
  }
}

/** A few videos to begin with. Its opener decides where the chosen one is played. */
export const OnboardingVideoScreenContainer = defineLightBox({
  name: ScreenName.ONBOARDING_VIDEO_SCREEN,
  view: (screen) => {
    const { passedProps, navigatorDelegate, observableScreen } = screen;
    const { videos, goToVideo, goToSearchYt } = passedProps;
    // The box is dismissed before the callback runs, so whatever the opener shows next is not
    // asked for while this box is still to be dismissed. The close button passes no callback and
    // only dismisses.
    const close = (then?: () => void) => {
      navigatorDelegate.dismissLightBox();
      then?.();
    };
    // Narrow enough to show that another one follows.
    const width = isLowScreen(observableScreen.screenLayout) ? 168 : 264;
    // The map is built at the press, not on each render. A Map keeps insertion order, so the
    // opener can go on from the chosen video to the next; of two videos with one id, the later
    // would replace the earlier.
    return (
      <BoxFrame
        {...screen}
        testID={ScreenName.ONBOARDING_VIDEO_SCREEN}
        title={browsingStrings.pickVideo}
        desc={browsingStrings.pickVideoText}
        closeID="CLOSE_BTN"
        onClose={() => close()}
      >
        <FlatList
          horizontal
          data={videos}
          keyExtractor={({ videoId }) => videoId}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <OnboardingVideoItem
              video={item}
              width={width}
              onClick={() =>
                close(() => goToVideo?.(item, new Map(videos.map((video) => [video.videoId, video]))))
              }
            />
          )}
        />
        <Button
          testID="SEARCH_BTN"
          kind="text"
          icon="search"
          text={browsingStrings.searchOther}
          onPress={() => close(goToSearchYt)}
          style={styles.search}
        />
      </BoxFrame>
    );
  },
});

interface ItemProps {
  video: FirstVideo;
  /**
   * Set by the screen, since it depends on the height and width available; the cover's height
   * follows from it.
   */
  width: number;
  onClick(): void;
}

function OnboardingVideoItem({ video, width, onClick }: ItemProps) {
  const { videoId, image, timestamp, title } = video;
  const { tint, text } = usePalette();
  // The cover keeps 16 to 9 at either width: 168 gives a height of 94.5, and 264 gives 148.5. A
  // video without an image shows the tinted frame with its length.
  return (
    <Touchable testID={`FIRST_VIDEO_${videoId}`} shrinks style={[styles.item, { width }]} onPress={onClick}>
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

/**
 * The frame clips the picture to its rounded corners, and the length is placed against the frame's
 * lower right corner.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  search: { marginVertical: 12 },
  item: { gap: 8 },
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
