import type { ObservableCourseGameQuestions } from "./ObservableCourseGameQuestions";

interface Stored {
  lessonProgress?: readonly { id: number | string }[];
  currentIndex?: number;
  point?: number;
}

/**
 * Where the lesson goes on. The questions that were passed come first and the others follow, whatever was added to
 * the lesson or left out since. A lesson that was played to its end starts anew.
 */
export function resumeLesson(
  questions: readonly ObservableCourseGameQuestions[],
  { lessonProgress = [], currentIndex = 0, point = 0 }: Stored,
) {
  const ids = new Set(lessonProgress.slice(0, currentIndex).map(({ id }) => String(id)));
  const passed = questions.filter(({ id }) => ids.has(id));
  if (passed.length === 0 || passed.length === questions.length)
    return { questions, indexQuestion: 0, indexProgress: 0, score: 0 };
  return {
    questions: [...passed, ...questions.filter(({ id }) => !ids.has(id))],
    indexQuestion: passed.length,
    indexProgress: passed.reduce((sum, { steps }) => sum + steps, 0),
    score: point,
  };
}
