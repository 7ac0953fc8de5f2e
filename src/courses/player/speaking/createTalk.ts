import type { CourseQuestion } from "../../records/CourseQuestion";
import { createChatTurns, type ObservableSpeakFreeStyleChatBotQuestion } from "../chatbot/createChatTurns";

/** A conversation in the learner's own words. */
export interface Talk {
  /** Its recordings are kept under it. */
  questionId: string;
  image: string;
  turns: readonly ObservableSpeakFreeStyleChatBotQuestion[];
}

export function createTalk(question: CourseQuestion): Talk | undefined {
  const turns = createChatTurns(question).map(({ turn }) => turn);
  if (turns.length === 0) return undefined;
  const id = String(question.questionId ?? question.id);
  // The library knows the recordings of lessons by this beginning.
  const questionId = id.startsWith("ql_") ? id : `ql_${id}`;
  return { questionId, image: typeof question.image === "string" ? question.image : "", turns };
}
