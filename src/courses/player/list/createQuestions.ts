import type { CourseQuestion } from "../../records/CourseQuestion";
import { gameMap } from "../kinds/gameMap";
import { questionKinds } from "../kinds/questionKinds";
import { createPrompt } from "./createPrompt";
import type { LessonMaterial } from "./LessonMaterial";
import { ObservableCourseGameQuestions } from "./ObservableCourseGameQuestions";

interface Limits {
  isOffline: boolean;
  isSkipSpeak: boolean;
}

/** The questions that can be played now, in the order of the lesson. */
export function createQuestions(
  questions: readonly CourseQuestion[],
  material: Omit<LessonMaterial, "cardCount">,
  { isOffline, isSkipSpeak }: Limits,
): ObservableCourseGameQuestions[] {
  let cardCount = 0;
  return questions.flatMap((question) => {
    const mode = gameMap[question.game];
    const kind = mode && questionKinds[mode];
    const here = { ...material, cardCount };
    if (Array.isArray(question.cards)) cardCount += question.cards.length;
    // A kind that this version doesn't know yet must not end the lesson.
    if (!kind || (kind.needsNetwork && isOffline) || (kind.isSpoken && isSkipSpeak)) return [];
    const model = kind.createModel(question, here);
    if (model === undefined) return [];
    const steps = kind.countSteps?.(model) ?? 1;
    return [new ObservableCourseGameQuestions(question, mode, createPrompt(question, here), model, steps)];
  });
}
