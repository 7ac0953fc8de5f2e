import { observable } from "mobx";
import { ObservableClipGameScreen } from "../frame/ObservableClipGameScreen";

export class ObservableListeningScreen extends ObservableClipGameScreen {
  /** The line that is played. */
  @observable accessor currentIndex = 0;
  /** The lines that the learner has gone on from. */
  readonly listened = observable.set<number>();
  /** The line has been said, and waits for the learner. */
  @observable accessor isWaiting = false;
  @observable accessor isTextShown = false;
  /** Going on plays the same line once more. */
  @observable accessor repeats = false;

  get done(): number {
    return this.listened.size;
  }

  get total(): number {
    return this.observableVideoDetailScreen.lines.length;
  }

  override get repeatsLine(): boolean {
    return this.repeats;
  }
}
