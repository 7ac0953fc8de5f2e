import { ObservableCardLesson } from "../card/ObservableCardLesson";
import { ObservableControlState } from "./ObservableControlState";

export class ObservableFlashcardListeningLessonScreen extends ObservableCardLesson {
  readonly controlState = new ObservableControlState();
}
