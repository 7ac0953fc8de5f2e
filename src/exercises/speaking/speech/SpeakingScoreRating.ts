import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import type { SpokenWord } from "./SpokenWord";

/** The share of the points that the words have earned. Each word counts the same. */
const calculateScoreByWord = (words: readonly SpokenWord[], points: number): number =>
  words.length > 0 ? (points * words.reduce((sum, { point }) => sum + point, 0)) / words.length : 0;

/** Shares of the full score. They lie just below 85 % and 60 %, so that a title never contradicts its band's note. */
const EXCELLENT_SCORE = 0.845;
const GOOD_JOB_SCORE = 0.595;
export const FREE_MODE_POINT_PER_QUESTION = 100;

function getTitle(rate: number): string {
  const { excellent, goodJob, Oops } = strings;
  const praise = rate > EXCELLENT_SCORE ? excellent : rate > GOOD_JOB_SCORE ? goodJob : Oops;
  return praise + (getLanguage() === DisplayLanguage.ZH ? "！" : "!");
}

/** @param score from 0 to 100 */
export const getTitleFromScore = (score: number): string => getTitle(score / 100);

/** The score of a try, from 0 to 100, and what is said to it. */
export function handleScoreRate(words: readonly SpokenWord[], maxPoint: number) {
  const rate = calculateScoreByWord(words, maxPoint) / maxPoint;
  return { scoreRate: Math.round(100 * rate), gameTitle: getTitle(rate) };
}

/** Whether a try has passed. `retry` says how much another one is called for: 0, not at all, to 2. */
export function matchingResult(scoreRate: number): { retry: 0 | 1 | 2; pass: boolean } {
  const pass = scoreRate >= 100 * GOOD_JOB_SCORE;
  return { retry: scoreRate >= 100 * EXCELLENT_SCORE ? 0 : pass ? 1 : 2, pass };
}
