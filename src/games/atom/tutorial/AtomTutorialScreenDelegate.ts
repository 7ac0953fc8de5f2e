import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import type { ObservableArc } from "../board/ObservableArc";
import type { ObservableShell } from "../board/ObservableShell";
import type { ObservableAtomTutorialScreen } from "../models/ObservableAtomTutorialScreen";

export type AtomTutorialModel = ObservableAtomTutorialScreen<ObservableShell, ObservableArc>;

/** Explains, lets the learner build one word, and explains what that has brought. */
export class AtomTutorialScreenDelegate extends AtomBoardDelegate {
  constructor(
    observer: Observer,
    protected override readonly screen: AtomTutorialModel,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
  ) {
    super(observer, screen);
  }

  readonly back = (): void => this.navigatorDelegate.dismissScreen();

  readonly next = (): void =>
    runInAction(() => {
      // The word may be built before it is asked for.
      this.screen.currentStep = this.screen.gameStats.correctCount > 0 ? 2 : this.screen.currentStep + 1;
    });

  /** Nobody loses a tutorial. */
  protected onOutOfMoves(): void {
    runInAction(() => {
      this.screen.gameStats.remainingMoves = 10;
    });
  }
}
