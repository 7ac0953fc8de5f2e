/*
 * Adds playback state to the state inherited from the spaced repetition lesson.
 */
import { observable } from "mobx";
import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { RepeatStatus } from "./RepeatStatus";

/** How the cards are played. */
class ObservableControlState {
  @observable accessor isShuffle = false;
  @observable accessor isRepeat = RepeatStatus.NONE;
  @observable accessor isPause = false;
}

export class ObservableFlashcardListeningLessonScreen extends ObservableSpacedRepetitionLessonScreen {
  /**
   * The object stays the same for the screen's life; its observable fields change.
   */
  readonly controlState = new ObservableControlState();
}
