import { isRecord } from "@/core/utils/isRecord";
import type { CourseShowcase } from "@/state/content/CourseShowcase";
import type { CourseData, CourseUnit } from "@/state/course/CourseData";

/** Makes a course of a data file. What the file lacks is empty, so that nobody has to ask. */
export function formatDataCourse(file: unknown): CourseData {
  const { course, units } = isRecord(file) ? (file as Partial<CourseData>) : {};
  if (!isRecord(course)) throw new Error("The course data names no course.");
  const known = Array.isArray(units) ? units.filter(isRecord) : [];
  return {
    course: course as unknown as CourseShowcase,
    units: known.map((given) => {
      const unit = given as unknown as CourseUnit;
      const lessonList = unit.lessonList ?? [];
      return { ...unit, lessonList, lessonOrder: unit.lessonOrder ?? lessonList.map(({ id }) => id) };
    }),
  };
}
