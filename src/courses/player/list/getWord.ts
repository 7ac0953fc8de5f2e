import type { CourseQuestion } from "../../records/CourseQuestion";
import { toPlainText } from "../rich/toPlainText";
import { findContext } from "./findContext";
import type { LessonMaterial } from "./LessonMaterial";

/** The word that a question asks for: its own, or the one of its context. */
export const getWord = ({ wordP, contextId }: CourseQuestion, { contexts }: LessonMaterial): string =>
  toPlainText(wordP || findContext(contexts, contextId)?.wordP || "");
