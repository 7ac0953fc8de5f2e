import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { LessonDetailParams } from "./LessonDetailParams";

/** What shows a unit of the open course. Where it leads afterwards is for its opener to add. */
export function createLessonDetailParams(
  { courseDetail, courseProgress }: Pick<ObservableCourseStore, "courseDetail" | "courseProgress">,
  unitCourse: ObservableUnitCourse,
): LessonDetailParams {
  return {
    name: unitCourse.title,
    lessonList: [...unitCourse.lessonList],
    courseId: courseDetail?._id ?? "",
    courseName: courseDetail?.title ?? "",
    course: courseDetail,
    unitId: unitCourse._id,
    unitCourse,
    unitIndex: unitCourse.index,
    lessonProgress: courseProgress.get(String(unitCourse._id))?.lessonProgress ?? {},
  };
}
