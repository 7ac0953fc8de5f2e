import { observable } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import { ObservableClipGameScreen } from "../frame/ObservableClipGameScreen";

export class ObservableActiveListeningScreen extends ObservableClipGameScreen {
  /** The line that is played. */
  @observable accessor currentIndex = 0;
  /** The lines that the learner has gone on from. */
  readonly listenedArr = observable.set<number>();
  /** The line has been said, and waits for the learner. */
  @observable accessor isWaiting = false;
  @observable accessor isTextShown = false;
  /** Going on plays the same line once more. */
  @observable accessor repeats = false;
  /** Every line has been listened to, and the last one left. */
  @observable accessor isFinished = false;
  /** How well the learner says they know the clip, once they have been asked. */
  @observable accessor selectedGrade: Grade | undefined;

  get done(): number {
    return this.listenedArr.size;
  }

  get total(): number {
    return this.observableVideoDetailScreen.lines.length;
  }

  override get isLoop(): boolean {
    return this.repeats;
  }
}
