/*
 * Turns a video of the catalogue, live or as a stored record, into the props of a VideoRow. The
 * watch status is looked up by the video's id while rendering, so as an observer the row follows
 * changes in the observable data it reads.
 */
import { observer } from "mobx-react-lite";
import { baseConstants } from "@/core/config/baseConstants";
import type { Theme } from "@/core/enums/Theme";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { VideoRow } from "../../views/VideoRow";
import { getViewStatus } from "../lists/getViewStatus";
import { ViewStatus } from "./ViewStatus";

/**
 * Generic so that `onPress` hands back the same kind of video that was given.
 */
interface Props<Video> {
  theme: Theme;
  video: Video;
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  onPress(video: Video): void;
}

/** A video of the catalogue in a list, marked when the learner has watched it. */
export const WatchableRow = observer(function WatchableRow<Video extends ObservableGoVideo | VideoRecord>({
  theme,
  video,
  viewing,
  onPress,
}: Props<Video>) {
  const { _id, image, title, duration, difficultyDescription } = video;
  const status = getViewStatus(viewing, _id);
  // The row gets an empty string for a missing image or title. A duration of 0 counts as unknown
  // and is left out, so no zero time is passed on.
  return (
    <VideoRow
      testID={`VIDEO_${_id}`}
      theme={theme}
      image={image ?? ""}
      title={title ?? ""}
      duration={duration ? formatTimeFromDuration(duration) : undefined}
      note={difficultyDescription ?? undefined}
      badge={status > 0 ? <ViewStatus isFinish={status === baseConstants.viewStatus.finish} /> : null}
      onPress={() => onPress(video)}
    />
  );
});
