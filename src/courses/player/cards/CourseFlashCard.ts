import type { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { LessonClip } from "../clips/LessonClip";

/** A card to go through. What is empty is not shown; its texts may hold HTML. */
export interface CourseFlashCard {
  answerType: GameAnswerType | undefined;
  wordP: string;
  /** The recording of the word. */
  audio: string;
  pronun: string;
  def: string;
  /** What the card itself has to say. */
  describe: string;
  /** In the learner's language, as the course gives it. */
  translate: string;
  /** What is to be translated, where the card asks for a translation and the course has none. */
  untranslated: string;
  /** A sentence that shows the word. */
  context: string;
  /** The path or address of a picture. */
  image: string;
  clip?: LessonClip;
}
