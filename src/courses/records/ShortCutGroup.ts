import type { CourseQuestion } from "./CourseQuestion";

/** The test that lets a learner skip a group of units. */
export interface ShortCutGroup {
  image?: string;
  title?: string;
  /** How many units the group has, as text. */
  units?: string;
  image_src?: string;
  inactive_image?: string;
  isShortcut: true;
  questions: CourseQuestion[];
}
