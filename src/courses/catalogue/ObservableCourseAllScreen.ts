import { observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";
import type { CourseSearch } from "./CourseSearch";
import { ObservableNewCourseListState } from "./ObservableNewCourseListState";

export class ObservableCourseAllScreen extends ObservableScreen {
  @observableRef accessor options: CourseSearch = { tags: [], text: "" };
  /** Shows what the service has not published yet. */
  @observable accessor preview = false;
  /** The learner may switch to the preview. */
  @observable accessor isDevMob = false;
  readonly newCourseList = new ObservableNewCourseListState();
  /** The open course lies over the catalogue. */
  readonly lessonAllScreenObservable = new ObservableLessonAllScreen();
}
