import { runInAction } from "mobx";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { isGoalCheckDue } from "@/gamification/goal-check/isGoalCheckDue";
import type { ObservableLearningInfoStore } from "@/state/learning-info/ObservableLearningInfoStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { StartGame } from "../frame/ClipGameParams";
import type { ObservableCongratScreen } from "./ObservableCongratScreen";

/** Leads from the end of a clip game to the next one, or out of the games. */
export class CongratScreenDelegate {
  constructor(
    private readonly model: ObservableCongratScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly learningInfoStore: ObservableLearningInfoStore,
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
    if (!isGoalCheckDue(this.learningInfoStore)) this.goOn();
    else this.navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: this.goOn });
  };

  /** To the start of a game that was not played. */
  readonly backTo = (game: ProgressGameType): void => this.leaveFor(game);

  readonly back = (): void =>
    runInAction(() => {
      this.model.showScore = true;
    });

  readonly quit = (): void =>
    this.navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: () => this.leaveFor("quit") });

  private readonly goOn = (): void => {
    const { nextGame } = this.model;
    if (nextGame) this.leaveFor(nextGame);
    else this.back();
  };

  private leaveFor(next: ProgressGameType | "quit"): void {
    this.navigatorDelegate.dismissScreen();
    this.startGame?.(next);
  }
}
