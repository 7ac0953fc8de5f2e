import { observable } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableCongratScreen extends ObservableScreen {
  /** In a game: its end takes the place of the play. */
  @observable accessor show: boolean;
  @observable accessor nextGame: ProgressGameType | undefined;
  /** All games of the clip, in place of the one that was played. */
  @observable accessor showScore = false;

  constructor(show = false, nextGame?: ProgressGameType) {
    super();
    this.show = show;
    this.nextGame = nextGame;
  }
}
