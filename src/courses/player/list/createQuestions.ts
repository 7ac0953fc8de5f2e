import type { CourseQuestion } from "../../records/CourseQuestion";
import { questionKinds } from "../kinds/questionKinds";
import { ModeCourseGame } from "../ModeCourseGame";
import { createPrompt } from "./createPrompt";
import type { LessonMaterial } from "./LessonMaterial";
import type { ObservableCourseGameQuestions } from "./ObservableCourseGameQuestions";

/** The kinds of questions by their names on the service. */
const gameMap: Readonly<Record<string, ModeCourseGame | undefined>> = {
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

/** The questions that can be played at all, in the order of the lesson. */
export function createQuestions(
  questions: readonly CourseQuestion[],
  material: Omit<LessonMaterial, "cardCount">,
): ObservableCourseGameQuestions[] {
  let cardCount = 0;
  return questions.flatMap((question) => {
    const mode = gameMap[question.game];
    const kind = mode && questionKinds[mode];
    const here = { ...material, cardCount };
    if (Array.isArray(question.cards)) cardCount += question.cards.length;
    // A kind that this version doesn't know yet must not end the lesson.
    if (!kind) return [];
    const model = kind.createModel(question, here);
    if (model === undefined) return [];
    const steps = kind.countSteps?.(model) ?? 1;
    const prompt = createPrompt(question, here);
    return [{ id: String(question.id), question, mode, prompt, model, steps }];
  });
}
