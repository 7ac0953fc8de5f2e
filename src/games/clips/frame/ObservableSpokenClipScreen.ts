import { observable } from "mobx";
import { ObservableClipQuestionScreen } from "./ObservableClipQuestionScreen";

/** A game whose questions are said aloud, and may be left out. */
export class ObservableSpokenClipScreen<Question> extends ObservableClipQuestionScreen<Question> {
  /** The questions that were answered, by their places. */
  readonly strArr = observable.set<number>();

  override get done(): number {
    return this.strArr.size;
  }

  /** With those that were left out. */
  override get passed(): number {
    return Math.max(this.gameIdx, this.done);
  }
}
