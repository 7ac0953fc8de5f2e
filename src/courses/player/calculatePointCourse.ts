import type { CoursePoints } from "./kinds/QuestionKind";
import { ModeCourseGame } from "./ModeCourseGame";

/** Where wrong submissions and hints within one answer cost points, and the bonus. */
const MODES_WITH_PENALTY: readonly ModeCourseGame[] = [
  ModeCourseGame.FILL_IN_THE_BLANK,
  ModeCourseGame.REARRANGE,
  ModeCourseGame.WORD_CONSTRUCTOR,
  ModeCourseGame.MATCHING,
];

interface GivenAnswer {
  mode?: ModeCourseGame;
  /** Wrong answers given to the question before. */
  failures?: number;
  /** Wrong submissions and hints within this answer. */
  penalties?: number;
  /** From 0 to 100, for spoken answers. */
  speakScore?: number;
}

/** The points of a right answer in a course lesson, and the bonus on top of them: whole numbers. */
export function calculatePointCourse(
  { scores, bonus = 0, scorePerFalse = 0 }: CoursePoints,
  { mode, failures = 0, penalties = 0, speakScore = 0 }: GivenAnswer,
): { bonus: number; point: number } {
  const isFirstTry = failures <= 0;
  if (mode === ModeCourseGame.SPEAK) {
    const point = Math.round(((scores[0] ?? 0) * speakScore) / 100);
    return { bonus: isFirstTry ? Math.round(point * bonus) : 0, point };
  }
  if (!isFirstTry) return { bonus: 0, point: Math.round(scores[failures] ?? 0) };

  const costs = penalties > 0 && mode !== undefined && MODES_WITH_PENALTY.includes(mode);
  const point = (scores[0] ?? 0) * (costs ? 1 - Math.min(scorePerFalse * penalties, 1) : 1);
  return { bonus: costs ? 0 : Math.round(point * bonus), point: Math.round(point) };
}
