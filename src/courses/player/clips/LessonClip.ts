import type { VideoRecord } from "@/state/video/VideoRecord";

/** A video of a question or a card. Without its seconds the whole of it is played. */
export interface LessonClip {
  videoId: string;
  startSec?: number;
  stopSec?: number;
  /** What the lesson itself knows of the video. */
  videoDetail?: VideoRecord;
}
