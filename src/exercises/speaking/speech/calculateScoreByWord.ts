import type { SpokenWord } from "./SpokenWord";

/** The share of the points that the words have earned. Each word counts the same. */
export const calculateScoreByWord = (words: readonly SpokenWord[], points: number): number =>
  words.length > 0 ? (points * words.reduce((sum, { point }) => sum + point, 0)) / words.length : 0;
