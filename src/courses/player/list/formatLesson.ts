import type { CourseContext } from "../../records/CourseContext";
import type { LessonPlayData } from "../../records/LessonPlayData";

const removeNonChar = (text: string | undefined): string =>
  (text ?? "").normalize("NFC").replace(/\s+/g, " ").trim();

/** The lesson with the words that it takes from its course, and with clean texts to compare answers with. */
export function formatLesson(
  lesson: LessonPlayData,
  contextsCommon: readonly CourseContext[] = [],
): LessonPlayData & { contexts: CourseContext[] } {
  const common = new Map(contextsCommon.map((context) => [String(context.id), context]));
  const ids = (lesson.context ?? "").split(",").map((id) => id.trim());
  const contexts = common.size > 0 ? ids.flatMap((id) => common.get(id) ?? []) : (lesson.contexts ?? []);
  return {
    ...lesson,
    contexts: contexts.map((context) => ({ ...context, wordP: removeNonChar(context.wordP) })),
    questions: lesson.questions.map((question) => ({ ...question, wordP: removeNonChar(question.wordP) })),
  };
}
