import { get } from "@/core/config/remoteSettings";
import { ModeMixGame } from "@/core/enums/ModeMixGame";

/** Where wrong submissions and hints within one answer cost points. */
const MODES_WITH_PENALTY: readonly ModeMixGame[] = [
  ModeMixGame.FILL_IN_THE_BLANK,
  ModeMixGame.WORD_CONSTRUCTOR,
  ModeMixGame.MATCHING,
];

interface Answer {
  mode?: ModeMixGame;
  /** Since the question was asked, in the unit of the two times below. */
  elapsedTime?: number;
  /** For a term not yet failed in this game. */
  scorePerWordFirst: number;
  /** For one that was. */
  scorePerWordSecond?: number;
  /** The share of the points that each penalty costs, from 0 to 1. */
  scorePerFalse?: number;
  /** Until then the full points are earned; after it they fall evenly. */
  timeMaxPoint?: number;
  /** At which none are left. */
  timePerQuestion?: number;
  /** Wrong answers given to this term before. */
  failures?: number;
  /** Wrong submissions and hints within this answer. */
  penalties?: number;
  /** Played although too few terms are due: every answer earns the same. */
  isPlayNotPoint?: boolean;
  /** From 0 to 100; for spoken answers nothing else counts. */
  speakScore?: number;
}

/** The points of a right answer, a whole number. */
export function calculatePointAnswer({
  mode,
  elapsedTime = 0,
  scorePerWordFirst,
  scorePerWordSecond = 0,
  scorePerFalse = 0,
  timeMaxPoint = 0,
  timePerQuestion = 0,
  failures = 0,
  penalties = 0,
  isPlayNotPoint = false,
  speakScore = 0,
}: Answer): number {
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
