/*
 * Shows what the learner can play with one clip or video: a banner, a list of games and the clips
 * cut from it. The model starts from the passed props; the view reads it, and presses go to the
 * delegate, which changes the model or pushes another screen. Game entries come from the set store
 * by the clip that the model holds at that moment. A failed fetch sets hasFailed, which puts a
 * retry notice above the games while the list stays in place.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getListMargin, isWide } from "@/core/theme/measures";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { VideoCard } from "@/video/views/VideoCard";
import { clipStrings } from "../clipStrings";
import { getClipEntries } from "../frame/getClipEntries";
import { BannerView } from "./BannerView";
import { ClipGameList } from "./ClipGameList";
import { CutClipPopup } from "./CutClipPopup";
import { ObservableProgressGameScreen, ProgressGameScreenDelegate } from "./ProgressGameScreenDelegate";

interface ClipsProps {
  /**
   * The whole model is handed over because clips is read in here and not in the screen's own view,
   * so this observer follows the list by itself when the delegate fills or empties it.
   */
  screen: ObservableProgressGameScreen;
  delegate: ProgressGameScreenDelegate;
}

/** The parts of the video that the learner practises with. */
const Clips = observer(function Clips({ screen, delegate }: ClipsProps) {
  // The clip on show is renamed so that clip is free for the entries of the list below. The list
  // starts empty, and the delegate's play empties it again when the screen turns to a cut clip;
  // the heading goes with it.
  const { clip: shown, clips } = screen;
  const { videoDetail, cutClipId } = shown;
  const { text } = usePalette();
  // A clip that is already cut offers no further cutting. Otherwise at least two dialog lines are
  // needed, as clips are cut by their lines: one line gives 1 > 1, so no button, and missing lines
  // count as 0.
  const canCut = !cutClipId && (videoDetail.dialogLines?.length ?? 0) > 1;
  return (
    <View style={styles.part}>
      {canCut ? (
        <Button
          testID="OPEN_CUT_CLIP_BTN"
          kind="tinted"
          size={ButtonSize.LARGE}
          icon="scissors"
          text={strings.cutANewClip}
          onPress={delegate.showPopup}
        />
      ) : null}
      {clips.length > 0 ? (
        <DefaultText kind="heading" role="heading" style={{ color: text }}>
          {clipStrings.yourClips}
        </DefaultText>
      ) : null}
      {clips.map((clip) => (
        <VideoCard
          key={clip._id}
          testID={`CLIP_${clip._id}`}
          image={clip.image}
          title={clip.title}
          duration={formatTimeFromDuration(clip.duration)}
          onPress={() => delegate.openClip(clip)}
        />
      ))}
    </View>
  );
});

/** The games of a clip, and how far the learner is with them. */
export const ProgressGameScreenContainer = defineScreen({
  name: ScreenName.PROGRESS_GAME_SCREEN,
  topBarID: "PROGRESS_GAME_SCREEN_TOP_BAR",
  model: ({ passedProps }) => new ObservableProgressGameScreen(passedProps),
  // The delegate takes its model from this same object, so what it writes is what the view reads.
  delegate: (screen) => new ProgressGameScreenDelegate(screen),
  title: () => "",
  // Only a return of the connection after a failed fetch asks again; without the hasFailed check,
  // each reconnection would send a request. The first fetch comes from load.
  onMount: ({ observer, observableScreen, screenDelegate, rootStore }) =>
    observer.reaction(
      () => rootStore.networkStore.isConnected,
      (isConnected) => isConnected && observableScreen.hasFailed && screenDelegate.fetchProgress(),
    ),
  // Coming back from the cutting screen passes through here too, so load can pick up a new clip.
  // It reads the clip list only while the model's clip has no cutClipId.
  onAppear: ({ screenDelegate }) => screenDelegate.load(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    // The clip comes from the model and not from the passed props, because play replaces it with
    // the cut clip; banner and games then follow.
    const { clip, showMore, showPopup } = observableScreen;
    const { videoDetail, video } = clip;
    // With || an empty backdrop falls through to the next image, which ?? would not allow. The
    // result serves both the banner and the popup.
    const image = videoDetail.backdrop || videoDetail.image || video?.image || "";
    // These bound the banner's duration: 30 to 90 gives 60 seconds. Without a stopSec, or with 0,
    // the detail's own duration counts, then the video's seconds, then 0.
    const { startSec, stopSec } = videoDetail;
    const { width } = observableScreen.screenLayout;
    // Decides where Clips goes: under the banner in the left column, or after the games on a
    // narrow screen. The two conditions exclude each other, so it is rendered once.
    const hasColumns = isWide(width);
    const { text, page } = usePalette();
    return (
      <Screen
        testID={ScreenName.PROGRESS_GAME_SCREEN}
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView
          contentContainerStyle={[
            styles.content,
            hasColumns ? styles.columns : undefined,
            { paddingHorizontal: getListMargin(width) },
          ]}
        >
          <View style={[styles.part, hasColumns ? styles.left : undefined]}>
            <BannerView
              image={image}
              title={videoDetail.title || video?.title || ""}
              difficulty={video?.difficulty || videoDetail.difficulty || undefined}
              primaryCategory={String(video?.primaryCategory || videoDetail.primaryCategory || "")}
              duration={stopSec ? stopSec - (startSec ?? 0) : (videoDetail.duration ?? video?.seconds ?? 0)}
              onClickBanner={screenDelegate.watch}
            />
            {hasColumns ? <Clips screen={observableScreen} delegate={screenDelegate} /> : null}
          </View>
          <View style={[styles.part, hasColumns ? styles.right : undefined]}>
            <DefaultText kind="heading" role="heading" style={{ color: text }}>
              {clipStrings.practiseClip}
            </DefaultText>
            {observableScreen.hasFailed ? (
              // Offline as well: what matters is that the list below is not the whole truth.
              <StateView
                testID="PROGRESS_FAILED"
                kind="error"
                isLocal
                isCompact
                text={clipStrings.progressFailed}
                onAction={screenDelegate.fetchProgress}
              />
            ) : null}
            <ClipGameList
              entries={getClipEntries(rootStore.setStore, clip) ?? {}}
              showMore={showMore}
              selectGame={screenDelegate.selectGame}
            />
            <Button
              testID="SHOW_MORE_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              icon={showMore ? "chevron-up" : "chevron-down"}
              text={showMore ? clipStrings.showLess : clipStrings.showMore}
              onPress={screenDelegate.toggleShowMore}
            />
          </View>
          {hasColumns ? null : <Clips screen={observableScreen} delegate={screenDelegate} />}
        </PageScrollView>
        {showPopup ? (
          <CutClipPopup
            image={image}
            cut={screenDelegate.cutNewClip}
            closePopup={screenDelegate.closePopup}
          />
        ) : null}
      </Screen>
    );
  },
});

/**
 * In columns, the games get twice the width of the banner side: of 1232 points of content, 32 go
 * to the gap, 400 to the left and 800 to the right.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingTop: 8, paddingBottom: 32 },
  columns: { flexDirection: "row", gap: 32 },
  part: { gap: 12 },
  left: { flex: 1 },
  right: { flex: 2 },
});
