import { get } from "@/core/config/remoteSettings";
import type { CourseQuestion } from "../records/CourseQuestion";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { LessonDetailDelegate } from "./LessonDetailDelegate";

const getTextKey = () => get("keyTextContentPage") || "text";

/** The HTML of a content page; empty when the record lacks it. */
export function getPageText(page: unknown): string {
  const text = typeof page === "object" && page ? Reflect.get(page, getTextKey()) : page;
  return typeof text === "string" ? text : "";
}

/** A content page that only says where its text lies. */
export const lacksPage = (question: CourseQuestion): question is CourseQuestion & { path: string } =>
  question.game === "contentpage" && !getPageText(question) && Boolean(question.path);

/** The lesson with the texts of its content pages, as far as they can be had. The device keeps what it has fetched. */
export async function addContentPages(
  lesson: LessonPlayData,
  { fetchContentPagePlayGame }: Pick<LessonDetailDelegate, "fetchContentPagePlayGame">,
): Promise<LessonPlayData> {
  const questions = lesson.questions.map(async (question) => {
    if (!lacksPage(question)) return question;
    const page = await new Promise((onSucceeded) =>
      fetchContentPagePlayGame(question.path, { onSucceeded, onFailed: () => onSucceeded("") }),
    );
    return { ...question, [getTextKey()]: getPageText(page) };
  });
  return { ...lesson, questions: await Promise.all(questions) };
}
