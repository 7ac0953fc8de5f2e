import type { CourseData } from "@/state/course/CourseData";
import { courseAnswers } from "./courseAnswers";

/** Makes a course of a data file, or fails. What its units lack is empty, so that nobody has to ask. */
export function formatDataCourse(file: unknown): CourseData {
  const { course, units } = courseAnswers.content.parse(file);
  return { course, units };
}
