import type { ScreenName } from "@/core/enums/ScreenName";
import type { GoVideoListType } from "../GoVideoListType";

/** A play list by its set, or another list by its kind. */
export interface VideoListParams {
  name?: string;
  playListId?: string;
  type?: GoVideoListType;
  /** Offers to play the whole list. Play lists always do. */
  showControl?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_LIST_SETTING_SCREEN]: VideoListParams;
  }
}
