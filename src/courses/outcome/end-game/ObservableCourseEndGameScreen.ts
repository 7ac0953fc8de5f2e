import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableLessonWords } from "../../lesson/ObservableLessonWords";

export class ObservableCourseEndGameScreen extends ObservableScreen {
  /** What the learner thinks of the lesson, in stars; 0 until they say so. */
  @observable accessor rate = 0;
  readonly words = new ObservableLessonWords();
}
