import type { ScreenName } from "@/core/enums/ScreenName";
import type { Clip } from "@/video/clip-book/Clip";
import type { CutClip } from "@/video/clip-book/CutClip";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CUT_CLIP_SCREEN]: Clip & {
      /** Called once the clip is kept and the screen is closed. */
      goToGame(clip: CutClip): void;
    };
  }
}
