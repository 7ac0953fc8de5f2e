import { isRecord } from "@/core/utils/isRecord";
import type { CourseData } from "@/state/course/CourseData";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { formatDataCourse } from "../service/courseAnswers";

/** A row that cannot be read counts as none. */
function readRow<Result>(text: unknown, take: (row: Record<string, unknown>) => Result): Result | undefined {
  try {
    return typeof text === "string" ? take(JSON.parse(text)) : undefined;
  } catch {
    return undefined;
  }
}

/** The row holds the course as screens do, with `_id` for `id`. */
const withId = (record: unknown) => isRecord(record) && { id: record._id, ...record };

/** The course that the learner's settings hold as the one opened last, if it is this one. */
export const readCurrentCourse = (
  { userCurrentCourse }: Pick<ObservableUser, "userCurrentCourse">,
  courseId: string,
): CourseData | undefined =>
  readRow(userCurrentCourse, ({ course, units }) => {
    const data = formatDataCourse({
      course: withId(course),
      units: Array.isArray(units) ? units.map(withId) : [],
    });
    return String(data.course.id) === courseId ? data : undefined;
  });

export const readCurrentCourseProgress = (
  { userCurrentCourseProgress }: Pick<ObservableUser, "userCurrentCourseProgress">,
  courseId: string,
): CourseProgressRecord | undefined =>
  readRow(userCurrentCourseProgress, ({ id, courseProgress }) =>
    String(id) === courseId && isRecord(courseProgress)
      ? (courseProgress as CourseProgressRecord)
      : undefined,
  );
