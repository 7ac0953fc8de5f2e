import { observer } from "mobx-react-lite";
import type { DimensionValue } from "react-native";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { getViewStatus } from "../lists/getViewStatus";
import { ItemVideoHorizontal } from "./ItemVideoHorizontal";
import { ViewStatus } from "./ViewStatus";

interface Props {
  video: ObservableGoVideo;
  width?: DimensionValue;
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  onPress(video: ObservableGoVideo): void;
}

/** A video of the catalogue on a shelf or in a grid, marked when the learner has watched it. */
export const Film = observer(function Film({ video, width, viewing, onPress }: Props) {
  return (
    <ItemVideoHorizontal
      testID={`VIDEO_${video._id}`}
      width={width}
      image={video.image}
      title={video.title}
      difficulty={video.difficulty}
      duration={video.duration > 0 ? formatTimeFromDuration(video.duration) : undefined}
      badge={<ViewStatus status={getViewStatus(viewing, video._id)} />}
      onClick={() => onPress(video)}
    />
  );
});
