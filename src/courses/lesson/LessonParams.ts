import type { ScreenName } from "@/core/enums/ScreenName";
import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";

/** What opens a lesson, before it is played. */
export interface LessonParams {
  name: string;
  unitDetail: CourseLesson;
  /** What was known when the screen was opened; newer progress lies in the course store. */
  lessonProgress?: Partial<LessonProgress> & { lessonProgress?: LessonProgress["questionArray"] };
  courseId?: string | number;
  unitId?: string | number;
  courseName?: string;
  unitName?: string;
  /** Brings the opener's progress up to date. */
  onBack?(): void;
  /** Opens the lesson after the given one. */
  nextLesson?(lessonId: string | number): void;
  isReview?: boolean;
  /** The lesson again, as the player takes it. */
  lessonDataPlayGame?: CourseLesson;
  /** The flash card to start at. */
  indexFlashCard?: number;
  /** Plays what was downloaded. */
  isOffline?: boolean;
  /** Leaving the lesson leads to the tabs, not to the opener. */
  isResetToRoot?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LESSON_START_SCREEN]: LessonParams;
    [ScreenName.LESSON_SCREEN]: LessonParams;
  }
}
