import type { CourseContext } from "../../records/CourseContext";

/** What the questions of a lesson are made from. */
export interface LessonMaterial {
  /** The words that it teaches. */
  contexts: readonly CourseContext[];
  /** The words from which wrong choices are drawn. */
  answers: readonly string[];
  nativeLanguage: string;
  /** The position, among all cards of the lesson, of the flash card to begin with. */
  firstCard: number;
  /** How many flash cards the questions before had. */
  cardCount: number;
}
