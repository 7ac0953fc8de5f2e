/*
 * Defines a question kind in which the reply turns made from a record serve as the model: the text
 * collector and each new delegate get the same turns. A record that yields none is left out.
 */
import { config } from "@/core/config/config";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseChatBotDelegate } from "./CourseChatBotDelegate";
import { CourseGameChatBot } from "./CourseGameChatBot";
import { createReplyTurns } from "./createReplyTurns";
import { getChatTexts } from "./getChatTexts";

/** A conversation in which the learner chooses what to reply. */
export const chatBotKind = defineQuestionKind({
  points: config.chatbot.course,
  createModel: createReplyTurns,
  getTexts: (turns) => getChatTexts(turns),
  createDelegate: (turns, player) => new CourseChatBotDelegate(turns, player),
  view: CourseGameChatBot,
});
