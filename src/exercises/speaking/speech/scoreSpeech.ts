import type { Assessment } from "@/platform/speech-service";
import type { PronunciationMap } from "../getPronunFromMap";
import { compareSpeech } from "./compareSpeech";
import { convertNumberToStr, hasNumberInStr } from "./convertNumberToStr";
import { mapPronResult } from "./mapPronResult";
import { FREE_MODE_POINT_PER_QUESTION, getTitleFromScore, handleScoreRate } from "./SpeakingScoreRating";
import { mapToOldData, type SpokenWord } from "./SpokenWord";
import { unifySpellings } from "./unifySpellings";

export interface SpeechScore {
  /** From 0 to 100. */
  score: number;
  /** The expected text, word by word. */
  words: SpokenWord[];
  gameTitle: string;
  /** What was understood. Absent where the sounds were judged, and not the words. */
  textFromSpeech?: string;
}

/** How well a text was pronounced, by the recogniser's own judgement. */
export function scoreAssessment(expected: string, assessment: Assessment): SpeechScore {
  const { totalPoint, data } = mapPronResult(expected, assessment);
  return { score: totalPoint, words: mapToOldData(data), gameTitle: getTitleFromScore(totalPoint) };
}

/** How much of a text was understood. A recogniser's spelling is never the learner's fault. */
export function scoreSpeech(expected: string, heard: string, pronunciations?: PronunciationMap): SpeechScore {
  let best = compare(expected, heard, pronunciations);
  const retry = (nextExpected: string, nextHeard: string) => {
    const next = best.score < 100 ? compare(nextExpected, nextHeard, pronunciations) : best;
    if (next.score > best.score) best = next;
  };
  const unified = unifySpellings(expected, heard);
  if (unified !== heard) retry(expected, unified);
  if (hasNumberInStr(expected + unified)) retry(convertNumberToStr(expected), convertNumberToStr(unified));
  return { ...best, textFromSpeech: heard };
}

function compare(expected: string, heard: string, pronunciations?: PronunciationMap): SpeechScore {
  const words = compareSpeech(expected, heard, pronunciations);
  const { scoreRate, gameTitle } = handleScoreRate(words, FREE_MODE_POINT_PER_QUESTION);
  return { score: scoreRate, words, gameTitle };
}
