import { isRecord } from "@/core/utils/isRecord";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";

type Lessons = Readonly<Record<string, LessonProgress>>;

/** What the learner has done of the unit's lessons, by lesson id, also while another course is open. */
export function getUnitLessons(
  { cacheCoursesProgress }: Pick<ObservableCourseStore, "cacheCoursesProgress">,
  courseId: string | number | undefined,
  unitId: string | number | undefined,
): Lessons {
  const unit = cacheCoursesProgress.get(String(courseId))?.courseProgress[String(unitId)];
  return isRecord(unit) && isRecord(unit.lessonProgress) ? (unit.lessonProgress as unknown as Lessons) : {};
}
