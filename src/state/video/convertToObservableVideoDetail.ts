/*
 * Brings catalogue videos and raw records into the one shape that the information screen reads. A
 * raw record first goes through `convertToObservableGoVideo`, so both kinds share the same
 * defaults, and only the bounds of a clip are read from the record itself.
 */
import { convertToObservableGoVideo } from "./convertToObservableGoVideo";
import { formatTimeFromDuration } from "./formatTimeFromDuration";
import { ObservableGoVideo } from "./ObservableGoVideo";
import { ObservableVideoSet } from "./ObservableVideoSet";
import type { VideoRecord } from "./VideoRecord";

/** The video information screen takes a video of the catalogue, a clip and a download alike. */
export function convertToObservableVideoDetail(video: ObservableGoVideo | VideoRecord): ObservableVideoSet {
  const { _id, duration, topics, backdrop, ...shared } =
    video instanceof ObservableGoVideo ? video : convertToObservableGoVideo(video);
  // The conversion drops the bounds, so they must come from the original argument; a catalogue
  // video has none and gets 0 for both.
  const { startSec, stopSec }: Partial<VideoRecord> = video instanceof ObservableGoVideo ? {} : video;
  // The backdrop serves as `url`, and the topics turn from numbers into text.
  return new ObservableVideoSet({
    type: "video",
    videoId: _id,
    url: backdrop,
    title: shared.title,
    description: shared.description,
    image: shared.image,
    seconds: duration,
    timestamp: formatTimeFromDuration(duration),
    views: 0,
    ago: "",
    author: { name: "", url: "" },
    difficulty: shared.difficulty,
    difficultyDescription: shared.difficultyDescription,
    primaryCategory: shared.primaryCategory,
    topics: topics.map(String),
    startTime: startSec ?? 0,
    endTime: stopSec ?? 0,
    updatedAt: shared.updatedAt,
  });
}
