import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";

/** A phrase that a course wants marked in the subtitles. */
export interface MarkedPhrase {
  wordP: string;
  def?: string;
  trans?: unknown;
}

export interface VideoDetailParams {
  videoId: string;
  video?: ObservableVideoSet | null;
  /** The whole record, when the opener has it. */
  videoDetail?: VideoRecord | null;
  source?: string;
  /** `videoDetail` is a clip that the learner has cut. */
  cutClipId?: string;
  /** In seconds: where the learner left off, or where a word is spoken. */
  startTime?: number;
  listPhrase?: readonly MarkedPhrase[];
  isPreviewInGame?: boolean;
  isOnboarding?: boolean;
  onBack?(): void;
  /** Leads whoever has seen all of it to other videos. */
  goOn?(): void;
  isPlayList?: boolean;
  isPlayListLoop?: boolean;
  /** The videos of the play list, in the order in which they are played. */
  playListIds?: readonly string[];
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_DETAIL_SCREEN]: VideoDetailParams;
  }
}
