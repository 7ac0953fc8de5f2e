import { ScreenName } from "@/core/enums/ScreenName";
import type { SavedText } from "../SavedText";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SAVE_CLIP_BOARD_SCREEN]: {
      saved: SavedText;
      /** Given by a reader for a new text: it hears of the stored one, and tells the learner. */
      onSaved?(saved: SavedText): void;
    };
  }
}
