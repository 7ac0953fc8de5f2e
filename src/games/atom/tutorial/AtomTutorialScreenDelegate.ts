import { observable, runInAction } from "mobx";
import { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import { ObservableAtomPlayScreen } from "../board/ObservableAtomPlayScreen";

/** The play screen with one step after the other explained. */
export class ObservableAtomTutorialScreen extends ObservableAtomPlayScreen {
  /** From 0. */
  @observable accessor currentStep = 0;

  constructor() {
    super();
    this.question.reset("____", "ATOM", "", observable.array([..."ATOMK"]));
  }
}

/** Explains, lets the learner build one word, and explains what that has brought. */
export class AtomTutorialScreenDelegate extends AtomBoardDelegate<object, ObservableAtomTutorialScreen> {
  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  readonly next = (): void =>
    runInAction(() => {
      // The word may be built before it is asked for.
      this.board.currentStep = this.board.gameStats.correctCount > 0 ? 2 : this.board.currentStep + 1;
    });

  /** Nobody loses a tutorial. */
  protected onOutOfMoves(): void {
    runInAction(() => {
      this.board.gameStats.remainingMoves = 10;
    });
  }
}
