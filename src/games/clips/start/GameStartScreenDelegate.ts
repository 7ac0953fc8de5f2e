import { observable, runInAction } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Clip } from "@/video/clip-book/Clip";
import { clipGameTable } from "../clipGameTable";
import type { StartGame } from "../frame/ClipGameParams";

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
  constructor(
    private readonly model: ObservableGameStartScreen,
    private readonly clip: Clip,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly close = (): void => this.navigatorDelegate.dismissScreen();

  readonly startPlaying: StartGame = (gameType, restart = false) => {
    if (gameType === "quit") {
      this.close();
      return;
    }
    if (gameType)
      runInAction(() => {
        this.model.gameType = gameType;
      });
    if (gameType && !restart) return;
    const game = clipGameTable.find(({ type }) => type === this.model.gameType);
    if (!game) return;
    const { videoId, video, videoDetail, source, cutClipId } = this.clip;
    this.navigatorDelegate.push(game.screenName, {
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
