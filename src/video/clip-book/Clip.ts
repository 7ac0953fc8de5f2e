import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";

/** A whole video, or a part of one. */
export interface Clip {
  videoId: string;
  video?: ObservableVideoSet | null;
  /** With the lines of the clip, and where it begins and ends. */
  videoDetail: VideoRecord;
  source?: string;
  /** Of a clip that the learner has cut. */
  cutClipId?: string;
}
