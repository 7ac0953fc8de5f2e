/*
 * Maps the names of the course screens to functions that load their containers. The modules are
 * imported dynamically, so importing this table does not evaluate them; that happens when a loader
 * is first called, and later calls get the same module again. Each loader resolves to the
 * container, not to the module around it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** What lies inside a course, from its path to the start of a lesson. */
export const lessonScreens: ScreenContainerTable = {
  [ScreenName.LESSON_ALL_SCREEN]: async () =>
    (await import("./lesson-list/LessonAllScreenContainer")).LessonAllScreenContainer,
  [ScreenName.LESSON_DETAIL_SCREEN]: async () =>
    (await import("./lesson-detail/LessonDetailScreen")).LessonDetailScreenContainer,
  [ScreenName.LESSON_START_SCREEN]: async () =>
    (await import("./lesson-start/LessonStartScreen")).LessonStartScreenContainer,
  [ScreenName.LESSON_SCREEN]: async () => (await import("./lesson/LessonScreen")).LessonScreenContainer,
  [ScreenName.LIGHT_BOX_REPORT_LESSON]: async () =>
    (await import("./lesson-report/ReportScreen")).ReportScreenContainer,
  [ScreenName.NEXT_COURSE_SCREEN]: async () =>
    (await import("./next-course/NextCourseScreen")).NextCourseScreenContainer,
};
