import type { ObservableCourseGameQuestions } from "./ObservableCourseGameQuestions";

interface Stored {
  lessonProgress?: readonly { id: number | string }[];
  currentIndex?: number;
  point?: number;
}

type Question = ObservableCourseGameQuestions;

/**
 * Where the lesson goes on. The questions that were passed come first, also those that could not be asked now: their
 * points count. The others follow, whatever was added to the lesson or left out since. A lesson that was played to its
 * end starts anew.
 */
export function resumeLesson(
  questions: readonly Question[],
  { lessonProgress = [], currentIndex = 0, point = 0 }: Stored,
  canAsk: (question: Question) => boolean,
) {
  const ids = new Set(lessonProgress.slice(0, currentIndex).map(({ id }) => String(id)));
  const passed = questions.filter(({ id }) => ids.has(id));
  const left = questions.filter((question) => !ids.has(question.id) && canAsk(question));
  if (passed.length === 0 || left.length === 0)
    return { questions: questions.filter(canAsk), indexQuestion: 0, indexProgress: 0, score: 0 };
  return {
    questions: [...passed, ...left],
    indexQuestion: passed.length,
    indexProgress: passed.reduce((sum, { steps }) => sum + steps, 0),
    score: point,
  };
}
