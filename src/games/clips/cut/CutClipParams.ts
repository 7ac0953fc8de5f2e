import type { ScreenName } from "@/core/enums/ScreenName";
import type { Clip } from "@/video/clipBook/Clip";
import type { CutClip } from "@/video/clipBook/CutClip";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CUT_CLIP_SCREEN]: Clip & {
      /** Called once the clip is kept and the screen is closed. */
      goToGame(clip: CutClip): void;
    };
  }
}
