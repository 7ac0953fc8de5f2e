import { config } from "@/core/config/config";
import { getChatTexts } from "../chatbot/getChatTexts";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { createTalk } from "./createTalk";
import { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";
import { SpeakFreeStyleScreen } from "./SpeakFreeStyleScreen";

/** A conversation in which the learner answers aloud, in words of their own. */
export const speakFreeStyleKind = defineQuestionKind({
  points: config.speakFreeStyle.course,
  isSpoken: true,
  createModel: createTalk,
  getTexts: ({ turns }) => getChatTexts(turns),
  createDelegate: (talk, player) => new SpeakFreeStyleDelegate(talk, player),
  view: SpeakFreeStyleScreen,
});
