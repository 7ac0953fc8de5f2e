import type { GameAnswerType } from "@/core/enums/GameAnswerType";

/** A card to go through. What is empty is not shown. */
export interface CourseFlashCard {
  answerType: GameAnswerType | undefined;
  wordP: string;
  pronun: string;
  def: string;
  /** The meaning in the learner's language. */
  translate: string;
  /** A sentence that shows the word. */
  context: string;
  /** The path or address of a picture. */
  image: string;
  /** A video to watch in place of a word. */
  videoId: string;
}
