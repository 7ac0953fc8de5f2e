/*
 * Reads the content of the given courses through the file facade and gathers from it the courses
 * themselves, plus the units and lessons whose ids were downloaded. The reads run side by side and
 * are settled together, then one loop merges them into a single record keyed by id.
 */
import { reportFailure } from "@/core/utils/reportFailure";
import type { SavedCourse } from "@/state/course/CourseData";
import { courseAnswers } from "../service/courseAnswers";
import type { IOStorageFacade } from "../service/IOStorageFacade";

/** The units and lessons, by id, that a learner downloaded. */
export interface DownloadedParts {
  unit?: Readonly<Record<string, unknown>>;
  lesson?: Readonly<Record<string, unknown>>;
}

/** Gathers what was downloaded from the courses' content. One that cannot be read does not hide the others. */
export async function readOfflineCourses(
  courseFiles: IOStorageFacade,
  paths: readonly (string | undefined)[],
  { unit: units = {}, lesson: lessons = {} }: DownloadedParts,
): Promise<SavedCourse> {
  const saved: SavedCourse = { course: {}, unit: {}, lesson: {} };
  const known = paths.filter((path) => path !== undefined);
  const read = async (path: string) => {
    const { data } = await courseFiles.fetchCacheData(path, path, courseAnswers.content);
    // Throwing turns missing data into a rejected outcome, so the loop below reports it like a
    // failed read.
    if (!data) throw new Error("The content of a course is neither on the device nor to be had.");
    return data;
  };
  const outcomes = await Promise.allSettled(known.map(read));
  for (const outcome of outcomes) {
    if (outcome.status === "rejected") {
      reportFailure(outcome.reason, "Offline courses");
      continue;
    }
    const { course, units: all } = outcome.value;
    saved.course[course.id] = course;
    // The test is on the key alone: a numeric id 7 matches the key "7", whatever value is stored
    // there. Lessons are looked up inside the units kept here.
    for (const unit of all.filter(({ id }) => id in units)) {
      saved.unit[unit.id] = unit;
      for (const lesson of unit.lessonList) if (lesson.id in lessons) saved.lesson[lesson.id] = lesson;
    }
  }
  return saved;
}
