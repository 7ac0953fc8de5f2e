import { ModeCourseGame } from "../ModeCourseGame";

/** The kinds of questions by their names on the service. */
export const gameMap: Readonly<Record<string, ModeCourseGame | undefined>> = {
  matching: ModeCourseGame.MATCHING,
  speaking: ModeCourseGame.SPEAK,
  fillintheblank: ModeCourseGame.FILL_IN_THE_BLANK,
  rearrange: ModeCourseGame.REARRANGE,
  wordconstruction: ModeCourseGame.WORD_CONSTRUCTOR,
  multichoice: ModeCourseGame.MULTIPLE_CHOICE,
  chatbot: ModeCourseGame.CHATBOT,
  speakFreeStyle: ModeCourseGame.SPEAK_FREE_STYLE,
  flashcard: ModeCourseGame.FLASH_CARD,
  contentpage: ModeCourseGame.CONTENT_PAGE,
};
