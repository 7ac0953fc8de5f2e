/*
 * Relates a course's unit order to what is saved on the device, giving the saved units and a count
 * of their saved lessons.
 */
import type { CourseShowcase } from "@/state/content/CourseShowcase";
import type { CourseUnit, SavedCourse } from "@/state/course/CourseData";

/** The downloaded units of a course, each with its position among all units. */
export function getSavedUnits(
  { unit: units }: SavedCourse,
  { groups }: CourseShowcase,
): (CourseUnit & { unitIndex: number })[] {
  const unitIds = (groups ?? []).flatMap(({ unitsOrder }) => unitsOrder ?? []);
  // The index is taken before unsaved units drop out: if b alone is saved of [a, b], its
  // `unitIndex` is 1.
  return unitIds.flatMap((id, unitIndex) => {
    const unit = units[id];
    return unit ? [{ ...unit, unitIndex }] : [];
  });
}

export const countSavedLessons = (saved: SavedCourse, course: CourseShowcase): number =>
  getSavedUnits(saved, course).flatMap(({ lessonOrder }) => lessonOrder.filter((id) => saved.lesson[id]))
    .length;
