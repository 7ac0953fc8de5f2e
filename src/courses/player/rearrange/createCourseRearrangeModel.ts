/*
 * Takes a question's own sentence, or the lesson's by id if that is empty, makes it plain text and
 * cuts it at white space.
 */
import type { CourseQuestion } from "../../records/CourseQuestion";
import { findContext } from "../list/findContext";
import type { LessonMaterial } from "../list/LessonMaterial";
import { toPlainText } from "../rich/toPlainText";

/** The words of the sentence in their right order. */
export function createCourseRearrangeModel(
  { context, contextId }: CourseQuestion,
  { contexts }: LessonMaterial,
): readonly string[] | undefined {
  const sentence = toPlainText(context || findContext(contexts, contextId)?.context || "");
  const words = sentence.split(/\s+/).filter(Boolean);
  // A single word leaves nothing to arrange; nor does an empty sentence.
  return words.length > 1 ? words : undefined;
}
