import { flashCardKind } from "../cards/flashCardKind";
import { chatBotKind } from "../chatbot/chatBotKind";
import { fillKind } from "../fill/fillKind";
import { ModeCourseGame } from "../ModeCourseGame";
import { matchKind } from "../match/matchKind";
import { multiKind } from "../multi/multiKind";
import { pageKind } from "../page/pageKind";
import { rearrangeKind } from "../rearrange/rearrangeKind";
import { speakFreeStyleKind } from "../speaking/speakFreeStyleKind";
import { speakKind } from "../speaking/speakKind";
import { wordKind } from "../word/wordKind";
import type { AnyQuestionKind } from "./QuestionKind";

/** All that the player can ask. Questions of other kinds are left out of a lesson. */
export const questionKinds: Partial<Record<ModeCourseGame, AnyQuestionKind>> = {
  [ModeCourseGame.MULTIPLE_CHOICE]: multiKind,
  [ModeCourseGame.FILL_IN_THE_BLANK]: fillKind,
  [ModeCourseGame.WORD_CONSTRUCTOR]: wordKind,
  [ModeCourseGame.REARRANGE]: rearrangeKind,
  [ModeCourseGame.MATCHING]: matchKind,
  [ModeCourseGame.FLASH_CARD]: flashCardKind,
  [ModeCourseGame.CONTENT_PAGE]: pageKind,
  [ModeCourseGame.SPEAK]: speakKind,
  [ModeCourseGame.SPEAK_FREE_STYLE]: speakFreeStyleKind,
  [ModeCourseGame.CHATBOT]: chatBotKind,
};
