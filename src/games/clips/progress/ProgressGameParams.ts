import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { Clip } from "@/video/clip-book/Clip";

export interface ProgressGameParams extends Clip {
  /** The game to suggest. */
  type?: ProgressGameType;
  /** Games start at once, however long the clip is. */
  isCut: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PROGRESS_GAME_SCREEN]: ProgressGameParams;
  }
}
