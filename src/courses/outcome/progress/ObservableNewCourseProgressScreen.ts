import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export interface CourseProgressParams {
  /** Opens the chosen course, after this screen has closed. */
  navigateCourseDetailNew?(course: ObservableNewCourse): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.NEW_COURSE_PROGRESS_SCREEN]: CourseProgressParams;
  }
}

export class ObservableNewCourseProgressScreen extends ObservableScreen {
  @observableRef accessor learningCourseArr: readonly ObservableNewCourse[] = [];
  /** How many of the learner's courses were asked for. */
  @observable accessor position = 0;
  @observable accessor fetchState = ActivityState.ACTIVE;
}
