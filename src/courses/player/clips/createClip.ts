import type { VideoRecord } from "@/state/video/VideoRecord";
import type { VideoFields } from "../../records/CourseQuestion";

/** A video of a question or a card. Without its seconds the whole of it is played. */
export interface LessonClip {
  videoId: string;
  startSec?: number;
  stopSec?: number;
  /** What the lesson itself knows of the video. */
  videoDetail?: VideoRecord;
}

/** Nothing when the record names no video. */
export function createClip({ video, videoId: own, videoDetail }: VideoFields): LessonClip | undefined {
  const videoId = video?.videoId || own || videoDetail?._id;
  if (!videoId) return undefined;
  return { videoId, startSec: video?.startSec, stopSec: video?.stopSec, videoDetail };
}
