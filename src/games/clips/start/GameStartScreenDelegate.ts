/*
 * Keeps the game presented on the start screen and opens it on request. `startPlaying` hands
 * itself as `startGame` to the game it pushes, so the game can call back to quit, present another
 * game or start again.
 */
import { observable, runInAction } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Clip } from "@/video/clip-book/Clip";
import { clipGameTable } from "../clipGameTable";
import type { StartGame } from "../frame/ClipGameParams";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GAME_START_SCREEN]: Clip & { gameType: ProgressGameType };
  }
}

export class ObservableGameStartScreen extends ObservableScreen {
  /** The game that is presented. */
  @observable accessor gameType: ProgressGameType;

  constructor(gameType: ProgressGameType) {
    super();
    this.gameType = gameType;
  }
}

/** Stays below the games of a clip, and leads from one to the next. */
export class GameStartScreenDelegate {
  constructor(private readonly screen: OpenScreen<Clip, ObservableGameStartScreen>) {}

  readonly close = (): void => this.screen.navigatorDelegate.dismissScreen();

  readonly startPlaying: StartGame = (gameType, restart = false) => {
    const { navigatorDelegate, observableScreen, passedProps } = this.screen;
    if (gameType === "quit") {
      this.close();
      return;
    }
    if (gameType)
      runInAction(() => {
        observableScreen.gameType = gameType;
      });
    // Naming a game without `restart` just presents it, and a later call without a type opens it.
    // With `restart` the game is stored and pushed in one call.
    if (gameType && !restart) return;
    // Read back from the model, so a call without a type opens the game presented last. A type
    // with no row in the table opens nothing.
    const game = clipGameTable.find(({ type }) => type === observableScreen.gameType);
    if (!game) return;
    const { videoId, video, videoDetail, source, cutClipId } = passedProps;
    navigatorDelegate.push(game.screenName, {
      videoId,
      video,
      videoDetail,
      source,
      cutClipId,
      startGame: this.startPlaying,
      restart,
    });
  };
}
