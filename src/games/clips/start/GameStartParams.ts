/*
 * Types what the start screen must be opened with: a clip and the game to play on it.
 */
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { Clip } from "@/video/clip-book/Clip";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GAME_START_SCREEN]: Clip & { gameType: ProgressGameType };
  }
}
