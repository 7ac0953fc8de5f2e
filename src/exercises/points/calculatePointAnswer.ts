import { get } from "@/core/config/remoteSettings";
import { ModeMixGame } from "@/core/enums/ModeMixGame";

/** Where wrong submissions and hints within one answer cost points. */
const MODES_WITH_PENALTY: readonly ModeMixGame[] = [
  ModeMixGame.FILL_IN_THE_BLANK,
  ModeMixGame.WORD_CONSTRUCTOR,
  ModeMixGame.MATCHING,
];

/**
 * The points of a right answer, a whole number.
 *
 * @param elapsedTime since the question was asked, in the unit of the two times below
 * @param scorePerWordFirst for a term not yet failed in this game
 * @param scorePerWordSecond for one that was
 * @param scorePerFalse the share of the points that each penalty costs, from 0 to 1
 * @param timeMaxPoint until then the full points are earned; after it they fall evenly
 * @param timePerQuestion at which none are left
 * @param failures wrong answers given to this term before
 * @param penalties wrong submissions and hints within this answer
 * @param isPlayNotPoint played although too few terms are due: every answer earns the same
 * @param speakScore from 0 to 100; for spoken answers nothing else counts
 */
export function calculatePointAnswer(
  elapsedTime = 0,
  scorePerWordFirst = 0,
  scorePerWordSecond = 0,
  scorePerFalse = 0,
  timeMaxPoint = 0,
  timePerQuestion = 0,
  mode?: ModeMixGame,
  failures = 0,
  penalties = 0,
  isPlayNotPoint = false,
  speakScore = 0,
): number {
  if (isPlayNotPoint) return get("challengePointInGame");
  if (mode === ModeMixGame.SPEAK) return Math.round((scorePerWordFirst * speakScore) / 100);

  const isFirstTry = failures <= 0;
  const full = isFirstTry ? scorePerWordFirst : scorePerWordSecond;
  const timeShare =
    elapsedTime <= timeMaxPoint ? 1 : (timePerQuestion - elapsedTime) / (timePerQuestion - timeMaxPoint);
  const hasPenalty = isFirstTry && mode !== undefined && MODES_WITH_PENALTY.includes(mode);
  const lostShare = hasPenalty ? Math.min(scorePerFalse * penalties, 1) : 0;
  return Math.round(Math.max(full * timeShare * (1 - lostShare), 0));
}
