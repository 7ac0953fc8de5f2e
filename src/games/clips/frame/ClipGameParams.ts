import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { Clip } from "@/video/clip-book/Clip";

/** Presents a game, or leaves the games with "quit". Without a type, the game that is presented begins. */
export type StartGame = (gameType?: ProgressGameType | "quit", restart?: boolean) => void;

export interface ClipGameParams extends Clip {
  startGame: StartGame;
  /** From the first line, whatever was played before. */
  restart?: boolean;
  /** The saved role play of the clip is recorded again. */
  isModify?: boolean;
}

export type ClipGameName =
  | ScreenName.ACTIVE_LISTENING_SCREEN
  | ScreenName.QUIZ_VIDEO_GAME
  | ScreenName.SPEAKING_VIDEO_GAME_SCREEN
  | ScreenName.WRITING_VIDEO_GAME_SCREEN
  | ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ACTIVE_LISTENING_SCREEN]: ClipGameParams;
    [ScreenName.QUIZ_VIDEO_GAME]: ClipGameParams;
    [ScreenName.SPEAKING_VIDEO_GAME_SCREEN]: ClipGameParams;
    [ScreenName.WRITING_VIDEO_GAME_SCREEN]: ClipGameParams;
    [ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN]: ClipGameParams;
  }
}
