import { ActionType } from "@/core/actions/ActionType";
import { get } from "@/core/config/remoteSettings";
import type { EventBus } from "@/core/events/EventBus";
import type { CourseQuestion } from "../records/CourseQuestion";
import type { LessonPlayData } from "../records/LessonPlayData";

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
export async function addContentPages(lesson: LessonPlayData, eventBus: EventBus): Promise<LessonPlayData> {
  const questions = lesson.questions.map(async (question) => {
    if (!lacksPage(question)) return question;
    const { path } = question;
    const { data } = await eventBus
      .request(ActionType.GET_PATCH__TO_PLAY_GAME_FETCH, { path })
      .catch(() => ({ data: "" }));
    return { ...question, [getTextKey()]: getPageText(data) };
  });
  return { ...lesson, questions: await Promise.all(questions) };
}
