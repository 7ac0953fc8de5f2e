/*
 * Holds the game type being presented; as it is observable, observers that read it redraw when it
 * changes.
 */
import { observable } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableGameStartScreen extends ObservableScreen {
  /** The game that is presented. */
  @observable accessor gameType: ProgressGameType;

  constructor(gameType: ProgressGameType) {
    super();
    this.gameType = gameType;
  }
}
