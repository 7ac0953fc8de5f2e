/*
 * Lists the learner's own clips of a video as cards, followed by a button for cutting another. It
 * draws nothing in a play list or before the video's record is loaded, since both opening and
 * cutting a clip need that record. The clips and their progress arrive one after the other, so a
 * card can first appear without a note and gain it later.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { Button } from "@/ui-framework/controls/Button";
import { VideoCard } from "../views/VideoCard";
import { InfoHeading } from "./InfoHeading";
import { infoStrings } from "./infoStrings";
import type { ObservableVideoInfoScreen, VideoInfoScreenDelegate } from "./VideoInfoScreenDelegate";

interface Props {
  observableScreen: ObservableVideoInfoScreen;
  screenDelegate: VideoInfoScreenDelegate;
}

const GAMES = Object.values(ProgressGameType);

/** The clips that the learner has cut from the video, and the way to another one. */
export const OwnClips = observer(function OwnClips({ observableScreen, screenDelegate }: Props) {
  const { video, clipDetail, clips, clipProgress, videoListState } = observableScreen;
  if (!video || !clipDetail || videoListState.isPlayList) return null;
  // One line cannot be divided, so cutting takes at least two.
  const canCut = (clipDetail.dialogLines?.length ?? 0) > 1;
  // Clips that exist are still listed when no more can be cut; the section goes away when there is
  // neither.
  if (!canCut && clips.length === 0) return null;
  const describeProgress = (clipId: string) => {
    // Unknown progress gives no note at all, whereas a clip without an entry in known progress is
    // shown with 0 finished games.
    if (!clipProgress) return undefined;
    const entries = clipProgress.find(({ cutclipId }) => cutclipId === clipId)?.videoGameProgress;
    // Counts along the list of games rather than along the entries, so the first number cannot
    // exceed the second.
    const finished = GAMES.filter((game) => entries?.[game]?.isFinish);
    return formatString(infoStrings.gamesFinished, finished.length, GAMES.length);
  };
  return (
    <>
      <InfoHeading title={infoStrings.yourClips} />
      {clips.map((clip) => (
        <VideoCard
          key={clip._id}
          testID={`OWN_CLIP_${clip._id}`}
          image={clip.image}
          title={clip.title}
          duration={formatTimeFromDuration(clip.duration)}
          note={describeProgress(clip._id)}
          onPress={() => screenDelegate.openClip(clip)}
        />
      ))}
      {canCut ? (
        <Button
          testID="GO_TO_CUT_CLIP_BTN"
          kind="tinted"
          icon="scissors"
          text={strings.cutANewClip}
          style={styles.button}
          onPress={() => screenDelegate.goToCutClip(video.videoId, video, "")}
        />
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ button: { marginTop: 8 } });
