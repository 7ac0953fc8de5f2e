import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";

/** What opens the lessons of a unit. */
export interface LessonDetailParams {
  /** The unit's title. */
  name: string;
  lessonList: readonly CourseLesson[];
  courseId: string | number;
  unitId: string | number;
  courseName: string;
  /** By lesson id. */
  lessonProgress: Readonly<Record<string, LessonProgress>>;
  course?: ObservableNewCourse;
  unitCourse: ObservableUnitCourse;
  unitIndex?: number;
  /** Brings the opener's progress up to date. */
  onBack?(): void;
  /** Opens the unit after the given one. */
  nextUnit?(courseId: string | number, unitId: string | number): void;
  /** A lesson to open at once. */
  item?: CourseLesson;
  indexFlashCard?: number;
  /** What lies below is finished: closing this screen leads to the tabs. */
  backToRoot?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LESSON_DETAIL_SCREEN]: LessonDetailParams;
  }
}
