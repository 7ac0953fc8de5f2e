import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { ObservableControlState } from "./ObservableControlState";

export class ObservableFlashcardListeningLessonScreen extends ObservableSpacedRepetitionLessonScreen {
  readonly controlState = new ObservableControlState();
}
