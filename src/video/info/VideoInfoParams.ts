import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";

export interface VideoInfoParams {
  video: ObservableVideoSet | null;
  /** Other videos of the list from which this one was opened; without any, the screen finds some. */
  moreLikeThis?: ReadonlyMap<string, ObservableVideoSet> | readonly ObservableVideoSet[] | null;
  /** The collection from which it was opened. */
  courseId?: string;
  /** Shown in place of the name of the video's own category. */
  categoryName?: string;
  /** `moreLikeThis` is a play list, which the player goes through. */
  isPlayList?: boolean;
  playName?: string;
  isPlayListLoop?: boolean;
  isPlayListShuffle?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_INFO_SCREEN]: VideoInfoParams;
  }
}
