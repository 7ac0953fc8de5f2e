/*
 * Holds the state of the downloaded courses: the list itself and the lesson list of an opened
 * course, as two separate models that exist from the start.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableNewCourseListState } from "../catalogue/ObservableNewCourseListState";
import { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";

export class ObservableDownloadedCourseScreen extends ObservableScreen {
  readonly newCourseList = new ObservableNewCourseListState();
  /** The open course lies over the list. */
  readonly lessonAllScreenObservable = new ObservableLessonAllScreen();
}
