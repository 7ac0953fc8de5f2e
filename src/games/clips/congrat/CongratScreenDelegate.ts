import { observable, runInAction } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { isGoalCheckDue } from "@/gamification/goal-check/getGoalNews";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { StartGame } from "../frame/ClipGameParams";

export class ObservableCongratScreen extends ObservableScreen {
  /** In a game: its end takes the place of the play. */
  @observable accessor show: boolean;
  @observable accessor nextGame: ProgressGameType | undefined;
  /** All games of the clip, in place of the one that was played. */
  @observable accessor showScore = false;

  constructor(show = false) {
    super();
    this.show = show;
  }
}

/** Leads from the end of a clip game to the next one, or out of the games. */
export class CongratScreenDelegate {
  constructor(
    private readonly screen: Pick<ScreenTools, "navigatorDelegate" | "rootStore">,
    private readonly model: ObservableCongratScreen,
    private readonly startGame?: StartGame,
  ) {}

  showCongratScreen(nextGame?: ProgressGameType): void {
    runInAction(() => {
      this.model.nextGame = nextGame;
      this.model.show = true;
    });
  }

  /** The learner goes on, by way of the daily goal when that has just been reached. */
  readonly _onDone = (): void => {
    if (!isGoalCheckDue(this.screen.rootStore.learningInfoStore)) this.goOn();
    else this.screen.navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: this.goOn });
  };

  /** To the start of a game that was not played. */
  readonly backTo = (game: ProgressGameType): void => this.leaveFor(game);

  readonly back = (): void =>
    runInAction(() => {
      this.model.showScore = true;
    });

  readonly quit = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: () => this.leaveFor("quit") });

  private readonly goOn = (): void => {
    const { nextGame } = this.model;
    if (nextGame) this.leaveFor(nextGame);
    else this.back();
  };

  private leaveFor(next: ProgressGameType | "quit"): void {
    this.screen.navigatorDelegate.dismissScreen();
    this.startGame?.(next);
  }
}
