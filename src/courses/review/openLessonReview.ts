/*
 * Selects the unit and the lesson through the event bus and then pushes the lesson's start screen
 * with `isReview` set. Course and progress are read from the store, while unit and lesson come
 * from the matched review.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { LessonParams } from "../lesson/LessonParams";
import type { ReviewedLesson } from "./findReviewedLessons";

/** Opens a lesson of the open course to be played as a review. */
export function openLessonReview(
  { unit, lesson }: ReviewedLesson,
  { eventBus, navigatorDelegate, rootStore }: ScreenTools,
  options: Pick<LessonParams, "isResetToRoot"> = {},
): void {
  const { courseDetail, courseProgress } = rootStore.courseStore;
  // Unit, then lesson, then navigation: both selections are published before the start screen is
  // pushed. The progress passed on is undefined when the course has no entry for the unit. The
  // options are spread first, so the named parameters win over them.
  eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse: unit }));
  eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse: lesson }));
  navigatorDelegate.push(ScreenName.LESSON_START_SCREEN, {
    ...options,
    name: lesson.name,
    unitDetail: lesson,
    lessonProgress: courseProgress.get(String(unit._id))?.lessonProgress[lesson.id],
    courseId: courseDetail?._id,
    unitId: unit._id,
    courseName: courseDetail?.title,
    unitName: unit.title,
    isReview: true,
    lessonDataPlayGame: lesson,
  });
}
