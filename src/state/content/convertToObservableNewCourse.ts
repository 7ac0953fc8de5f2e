/*
 * Turns a course record of the service into a catalogue course, with one view section for each
 * group; `toRaw` of the result gives the server's keys back.
 */
import type { CourseShowcase } from "./CourseShowcase";
import { ObservableNewCourse } from "./ObservableNewCourse";

export function convertToObservableNewCourse(course: CourseShowcase): ObservableNewCourse {
  const { id, updated_at, created_at, groups: given, ...fields } = course;
  // Null or absent groups become an empty list, and so no sections.
  const groups = (given ?? []).map((group) => ({ ...group, questions: group.shortcuts }));
  return new ObservableNewCourse({
    ...fields,
    _id: id,
    lastUpdated: updated_at,
    dateCreated: created_at,
    groups,
    data: groups.map(({ image, unitsOrder, isShortcut, shortcuts, title, questions }, indexGroup) => ({
      image,
      data: unitsOrder ?? ["loading"],
      isShortcut,
      shortcuts,
      title,
      indexGroup,
      questions,
    })),
  });
}
