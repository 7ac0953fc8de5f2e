import { FlatList, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { columnWidths, corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";

/** As a list shows it. */
interface FirstVideo {
  videoId: string;
  image?: string;
  /** Its length, as a clock shows it. */
  timestamp: string;
  title: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ONBOARDING_VIDEO_SCREEN]: {
      videos: readonly FirstVideo[];
      /** Takes the chosen video and all of them by their id. */
      goToVideo?(video: FirstVideo, videos: ReadonlyMap<string, FirstVideo>): void;
      goToSearchYt?(): void;
    };
  }
}

/** A few videos to begin with. Its opener decides where the chosen one is played. */
export const OnboardingVideoScreenContainer = defineLightBox({
  name: ScreenName.ONBOARDING_VIDEO_SCREEN,
  view: (screen) => {
    const { page, text, secondaryText } = usePalette();
    const { passedProps, navigatorDelegate } = screen;
    const { videos, goToVideo, goToSearchYt } = passedProps;
    const close = (then?: () => void) => {
      navigatorDelegate.dismissLightBox();
      then?.();
    };
    const { width, height } = screen.observableScreen.screenLayout;
    return (
      <LightBoxFrame {...screen} containerStyle={styles.container}>
        <View
          role="dialog"
          aria-modal
          testID={ScreenName.ONBOARDING_VIDEO_SCREEN}
          style={[
            styles.card,
            {
              backgroundColor: page,
              width: Math.min(width - 32, columnWidths.reading),
              maxHeight: height - 48,
            },
          ]}
        >
          <View style={styles.heading}>
            <View style={styles.texts}>
              <DefaultText role="heading" kind="heading" style={{ color: text }}>
                {browsingStrings.pickVideo}
              </DefaultText>
              <DefaultText kind="translation" style={{ color: secondaryText }}>
                {browsingStrings.pickVideoText}
              </DefaultText>
            </View>
            <IconButton testID="CLOSE_BTN" icon="x" label={strings.Close} onPress={() => close()} />
          </View>
          <FlatList
            horizontal
            data={videos}
            keyExtractor={({ videoId }) => videoId}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <OnboardingVideoItem
                video={item}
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
          />
        </View>
      </LightBoxFrame>
    );
  },
});

function OnboardingVideoItem({ video, onClick }: { video: FirstVideo; onClick(): void }) {
  const { videoId, image, timestamp, title } = video;
  const { tint, text } = usePalette();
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
  container: { justifyContent: "center", alignItems: "center", padding: 16 },
  card: { gap: 16, borderRadius: corners.sheet, paddingVertical: 16 },
  heading: { flexDirection: "row", alignItems: "flex-start", gap: 8, paddingLeft: 16, paddingRight: 8 },
  texts: { flex: 1 },
  list: { gap: 12, paddingHorizontal: 16 },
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
