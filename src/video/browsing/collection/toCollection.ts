/*
 * Makes a full course out of a partial one by laying the given fields over blanks; a field present
 * but undefined still replaces its blank.
 */
import { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { CourseMiniDetail } from "./CourseDelegate";

type Collection = ConstructorParameters<typeof ObservableGoCourse>[0];

/** Whatever is missing in a short record is empty. */
export const toCollection = (course: CourseMiniDetail | ObservableGoCourse): ObservableGoCourse =>
  new ObservableGoCourse({
    courseID: "",
    title: "",
    description: "",
    backdrop: "",
    difficulty: 0,
    difficultyDescription: "",
    primaryCategory: "",
    ...(course as Partial<Collection>),
  });
