import { observable } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableGameStartScreen extends ObservableScreen {
  /** The game that is presented. */
  @observable accessor gameType: ProgressGameType;

  constructor(componentId: string, gameType: ProgressGameType) {
    super(componentId, ScreenName.GAME_START_SCREEN);
    this.gameType = gameType;
  }
}
