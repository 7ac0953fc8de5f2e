import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";

export interface PlayListAddParams {
  video: ObservableVideoSet;
  /** Shows the list into which the video was put last. */
  goToPlayList?(setId: string, name: string): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PLAY_LIST_ADD_SCREEN]: PlayListAddParams;
  }
}
