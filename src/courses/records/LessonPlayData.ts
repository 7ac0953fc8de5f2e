import type { CourseContext } from "./CourseContext";
import type { CourseQuestion } from "./CourseQuestion";

/** What the player needs of one lesson. */
export interface LessonPlayData {
  /** Never empty. */
  questions: CourseQuestion[];
  contexts?: CourseContext[];
  /** The ids, joined with commas, of the words that the lesson takes from the course. */
  context?: string;
  hideIds?: string;
  /** The expected words are then those of the questions, not of the contexts. */
  isShortcut?: boolean;
}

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
