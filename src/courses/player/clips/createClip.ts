import type { VideoFields } from "../../records/CourseQuestion";
import type { LessonClip } from "./LessonClip";

/** Nothing when the record names no video. */
export function createClip({ video, videoId: own, videoDetail }: VideoFields): LessonClip | undefined {
  const videoId = video?.videoId || own || videoDetail?._id;
  if (!videoId) return undefined;
  return { videoId, startSec: video?.startSec, stopSec: video?.stopSec, videoDetail };
}
