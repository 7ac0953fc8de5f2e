import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { hasFinalExam } from "../progress/hasFinalExam";

type Learned = Pick<ObservableCourseStore, "userCourseProgress" | "passedExams">;
type Course = Pick<ObservableNewCourse, "_id" | "numLesson" | "groups">;

/**
 * The share of a course's lessons that the learner has finished: 100 only when none is left. Nothing for a course that
 * is not begun.
 */
export function getCoursePercent(
  { userCourseProgress }: Pick<Learned, "userCourseProgress">,
  { _id, numLesson: total }: Pick<Course, "_id" | "numLesson">,
): number | undefined {
  const finished = userCourseProgress[_id];
  if (finished === undefined) return undefined;
  return total ? Math.min(Math.floor((finished / total) * 100), 100) : 0;
}

/** Every lesson is finished, and the final exam passed where there is one. */
export const isCourseFinished = (learned: Learned, course: Course): boolean =>
  getCoursePercent(learned, course) === 100 &&
  (!hasFinalExam(course) || learned.passedExams.includes(String(course._id)));
