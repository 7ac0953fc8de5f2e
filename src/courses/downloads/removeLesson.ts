/*
 * Works out both download records as they stand once a lesson is gone, going upwards from lessons
 * to units to courses, because each level is judged by what is left of the one below. The results
 * are new objects; the arguments stay unchanged.
 */
import type { SavedCourse } from "@/state/course/CourseData";
import type { DownloadedIds } from "./fetchSavedCourse";

const without = <Value>(record: Readonly<Record<string, Value>> = {}, ids: readonly string[]) =>
  Object.fromEntries(Object.entries(record).filter(([id]) => !ids.includes(id)));

/** Takes a lesson off both records, and its unit and course when nothing else of them is downloaded. */
export function removeLesson(
  ids: DownloadedIds,
  saved: SavedCourse,
  lessonId: string,
): { ids: DownloadedIds; saved: SavedCourse } {
  const lesson = without(ids.lesson, [lessonId]);
  const emptyUnits = Object.values(saved.unit)
    .filter(({ lessonOrder }) => !lessonOrder.some((id) => lesson[id]))
    .map(({ id }) => String(id));
  const unit = without(ids.unit, emptyUnits);
  // A course goes when none of its units is left, which includes a course without groups in
  // `saved`.
  const emptyCourses = Object.keys(ids.course ?? {}).filter((id) => {
    const unitIds = saved.course[id]?.groups?.flatMap(({ unitsOrder }) => unitsOrder ?? []) ?? [];
    return !unitIds.some((unitId) => unit[unitId]);
  });
  return {
    ids: { course: without(ids.course, emptyCourses), unit, lesson },
    saved: {
      course: without(saved.course, emptyCourses),
      unit: without(saved.unit, emptyUnits),
      lesson: without(saved.lesson, [lessonId]),
    },
  };
}
