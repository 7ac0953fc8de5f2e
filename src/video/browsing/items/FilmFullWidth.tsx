/*
 * Adapts a catalogue video or a stored record to VideoCard, filling in fields that may be missing
 * and adding the watched badge. The badge comes from looking up the video's id in the viewing map,
 * and presses hand the whole video back to the caller.
 */
import { observer } from "mobx-react-lite";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { VideoCard } from "../../views/VideoCard";
import { getViewStatus } from "../lists/getViewStatus";
import { describeSubject } from "./describeVideo";
import { ViewStatus } from "./ViewStatus";

/**
 * The type parameter ties the callbacks to the video passed in: a caller that gives a VideoRecord
 * gets a VideoRecord back.
 */
interface Props<Video> {
  video: Video;
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  onPress(video: Video): void;
  /**
   * When this is left out, VideoCard receives undefined and not a function that would do nothing.
   */
  onMore?(video: Video): void;
}

/** A video of the catalogue in a list, marked when the learner has watched it. */
export const FilmFullWidth = observer(function FilmFullWidth<Video extends ObservableGoVideo | VideoRecord>({
  video,
  viewing,
  onPress,
  onMore,
}: Props<Video>) {
  // A duration that is missing or 0 shows no time, and a missing difficulty becomes 0.
  const { _id, image, title, duration, difficulty } = video;
  return (
    <VideoCard
      testID={`VIDEO_${_id}`}
      image={image ?? ""}
      title={title ?? ""}
      duration={duration ? formatTimeFromDuration(duration) : undefined}
      difficulty={difficulty ?? 0}
      note={describeSubject(video)}
      badge={<ViewStatus status={getViewStatus(viewing, _id)} />}
      onPress={() => onPress(video)}
      onMore={onMore && (() => onMore(video))}
    />
  );
});
