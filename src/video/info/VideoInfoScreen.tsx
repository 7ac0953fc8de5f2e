/*
 * Shows the page of one video: cover, facts and buttons, then its scenes, the learner's clips,
 * word statistics and a list of other videos. The model is made from the passed params and the
 * delegate from the screen; the delegate writes what it loads into the model, and presses go back
 * to the delegate. As soon as the video is known the page is drawn with what there is, and parts
 * that need the full record join when it arrives. Until then a state view takes the place of the
 * whole page.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { corners, getListMargin, isWide } from "@/core/theme/measures";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LearnerLevelTag } from "@/ui-framework/controls/LearnerLevelTag";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getTopicName } from "../browsing/categories/getTopicName";
import { getNameLevel } from "../browsing/items/describeVideo";
import { LabelCustom } from "../browsing/items/LabelCustom";
import { SaveVideoButton } from "../offline/SaveVideoButton";
import { videoStrings } from "../videoStrings";
import { getVideoName } from "../views/getVideoName";
import { StillPicture } from "../views/StillPicture";
import { VideoCard } from "../views/VideoCard";
import { InfoHeading } from "./InfoHeading";
import { infoStrings } from "./infoStrings";
import { OwnClips } from "./OwnClips";
import type { VideoInfoParams } from "./VideoInfoParams";
import { ObservableVideoInfoScreen, VideoInfoScreenDelegate } from "./VideoInfoScreenDelegate";
import { WordStatistics } from "./WordStatistics";

type Props = OpenScreen<VideoInfoParams, ObservableVideoInfoScreen, VideoInfoScreenDelegate>;

export const VideoInfoScreenContainer = defineScreen({
  name: ScreenName.VIDEO_INFO_SCREEN,
  // The name of the video stands in the page itself, as the title of its facts.
  title: () => "",
  model: ({ passedProps }) => new ObservableVideoInfoScreen(passedProps),
  delegate: (screen) => new VideoInfoScreenDelegate(screen),
  // Starts the loading once. What may have changed on a screen above is loaded in onAppear
  // instead, which also runs on the way back.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.offlineVideoDelegate.onDisappear(),
  view: (props) => {
    const { observableScreen, screenDelegate } = props;
    const { video, screenLayout, fetchState, clipDetail, listedVideos, videoListState } = observableScreen;
    // Wide screens get two columns; on narrow ones the same two views have no column style and
    // simply follow each other.
    const hasColumns = isWide(screenLayout.width);
    const margin = getListMargin(screenLayout.width);
    const { page, tint } = usePalette();
    // Empty both while the record is loading and when it has no scenes, and in either case the
    // heading is left out too.
    const scenes = clipDetail?.moreClips ?? [];
    const heading = (title: string) => <InfoHeading title={title} />;
    const { isPlayList, playName } = videoListState;
    // Made once and placed in one of two spots: below the facts when there are columns, otherwise
    // after the learner's clips. Crossing the width limit moves it to another parent, so React
    // mounts it anew.
    const statistics = <WordStatistics state={videoListState} screenDelegate={screenDelegate} />;
    return (
      <Screen
        testID="VIDEO_INFO_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        {video && observableScreen.isKnown ? (
          <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
            <View style={hasColumns ? styles.columns : undefined}>
              <View style={hasColumns ? styles.column : undefined}>
                <Cover {...props} />
                <Facts {...props} />
                {hasColumns ? statistics : null}
              </View>
              <View style={hasColumns ? styles.column : undefined}>
                {fetchState === ActivityState.ERROR ? (
                  <StateView kind="error" isCompact onAction={screenDelegate.load} />
                ) : null}
                {scenes.length > 0 ? heading(videoStrings.clips) : null}
                {scenes.map((scene) => (
                  <VideoCard
                    key={scene._id}
                    testID={`SCENE_${scene._id}`}
                    image={scene.image ?? ""}
                    title={scene.title ?? ""}
                    duration={formatTimeFromDuration(scene.duration ?? 0)}
                    onPress={() => screenDelegate.watchScene(scene)}
                  />
                ))}
                <OwnClips observableScreen={observableScreen} screenDelegate={screenDelegate} />
                {hasColumns ? null : statistics}
                {listedVideos.length > 0
                  ? heading(isPlayList ? playName || infoStrings.playList : videoStrings.moreLikeThis)
                  : null}
                {listedVideos.map((listed) => {
                  // Outside a play list the current video has been filtered out, so this marks a
                  // row in play lists alone. Ids are compared because the model's video is
                  // replaced by another object after loading.
                  const isCurrent = listed.videoId === video.videoId;
                  return (
                    <View
                      key={listed.videoId}
                      style={isCurrent ? [styles.current, { backgroundColor: tint }] : undefined}
                    >
                      <VideoCard
                        testID={`VIDEO_${listed.videoId}`}
                        image={listed.image}
                        title={listed.title}
                        duration={listed.timestamp}
                        note={isCurrent ? infoStrings.thisVideo : getNameLevel(listed.difficulty)}
                        onPress={() => screenDelegate.openVideo(listed)}
                      />
                    </View>
                  );
                })}
              </View>
            </View>
          </PageScrollView>
        ) : (
          <StateView state={fetchState} emptyText={strings.Video_not_found} onAction={screenDelegate.load} />
        )}
      </Screen>
    );
  },
});

/**
 * The whole picture is the button, and the round play sign in its middle is just an image with a
 * label. It can be pressed before the record has loaded, as watching needs no more than the video.
 */
const Cover = observer(function Cover({ observableScreen, screenDelegate }: Props) {
  const { video, clipDetail } = observableScreen;
  // The delegate's methods are arrow functions held in fields, so they can be handed over like
  // this without losing their `this`.
  return (
    <Touchable testID="COVER_BTN" shrinks style={styles.cover} onPress={screenDelegate.watch}>
      <StillPicture image={video?.image} />
      {clipDetail ? <LabelCustom /> : null}
      <View role="img" aria-label={videoStrings.watch} style={styles.play}>
        <Feather name="play" size={28} color={paint.white} />
      </View>
    </Touchable>
  );
});

/**
 * Watching and adding to a list are offered at once. Practising and saving wait for clipDetail,
 * because practise does nothing without it and the save button takes the record as its video.
 */
const Facts = observer(function Facts({ observableScreen, screenDelegate, passedProps }: Props) {
  const { video, clipDetail } = observableScreen;
  // Read from the model during rendering, so the line of facts gains the number of words when the
  // statistics arrive.
  const { differentWords } = observableScreen.videoListState;
  const { text, secondaryText, note } = usePalette();
  // Stands after usePalette, since React needs the same hooks to run in each render.
  if (!video) return null;
  // Parts that are empty or false are dropped before joining, so no separator is left over: with
  // no category name and 0 words, a level and a time of "4:10" are joined by a single dot. An
  // empty passed categoryName also falls back to the video's own topic.
  const facts = [
    getNameLevel(video.difficulty),
    passedProps.categoryName || getTopicName(video.primaryCategory),
    video.timestamp,
    differentWords > 0 && formatString(videoStrings.differentWords, differentWords),
  ];
  return (
    <View style={styles.facts}>
      <DefaultText kind="title" role="heading" style={{ color: text }}>
        {getVideoName(video.title)}
      </DefaultText>
      <View style={styles.tags}>
        {video.difficulty > 0 ? <LearnerLevelTag level={video.difficulty} /> : null}
        <DefaultText testID="VIDEO_FACTS" kind="note" style={[styles.factsText, { color: note }]}>
          {facts.filter(Boolean).join(" · ")}
        </DefaultText>
      </View>
      {video.description ? (
        <DefaultText style={{ color: secondaryText }}>{video.description}</DefaultText>
      ) : null}
      <View style={styles.buttons}>
        <Button
          testID="WATCH_BTN"
          size={ButtonSize.LARGE}
          icon="play"
          text={videoStrings.watch}
          style={styles.button}
          onPress={screenDelegate.watch}
        />
        {clipDetail ? (
          <Button
            testID="PRACTISE_BTN"
            kind="tinted"
            size={ButtonSize.LARGE}
            text={videoStrings.practise}
            style={styles.button}
            onPress={screenDelegate.practise}
          />
        ) : null}
      </View>
      {clipDetail ? (
        <SaveVideoButton video={clipDetail} offlineVideoDelegate={screenDelegate.offlineVideoDelegate} />
      ) : null}
      <Button
        testID="ADD_TO_LIST_BTN"
        kind="text"
        icon="bookmark"
        text={videoStrings.addToList}
        onPress={screenDelegate.addToList}
      />
    </View>
  );
});

/**
 * The negative margin and the padding of `current` cancel out: its tint reaches 8 further on both
 * sides while the card inside stays in line with the others. The play sign is a circle because its
 * radius of 32 is half its size of 64. The text of the facts may shrink, so that a long line wraps
 * beside the level tag instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 32 },
  columns: { flexDirection: "row", gap: 32 },
  column: { flex: 1 },
  cover: {
    width: "100%",
    aspectRatio: 16 / 9,
    borderRadius: corners.card,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.shade,
  },
  play: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.accent,
  },
  facts: { gap: 8, paddingTop: 16 },
  tags: { flexDirection: "row", alignItems: "center", gap: 8 },
  buttons: { flexDirection: "row", gap: 12, paddingTop: 8 },
  button: { flex: 1 },
  factsText: { flexShrink: 1 },
  current: { marginHorizontal: -8, paddingHorizontal: 8, borderRadius: corners.card },
});
