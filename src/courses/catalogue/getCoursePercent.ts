import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";

/**
 * The share of a course's lessons that the learner has finished: 100 only when none is left. Nothing for a course that
 * is not begun.
 */
export function getCoursePercent(
  { userCourseProgress }: Pick<ObservableCourseStore, "userCourseProgress">,
  { _id, numLesson: total }: Pick<ObservableNewCourse, "_id" | "numLesson">,
): number | undefined {
  const finished = userCourseProgress[_id];
  if (finished === undefined) return undefined;
  return total ? Math.min(Math.floor((finished / total) * 100), 100) : 0;
}
