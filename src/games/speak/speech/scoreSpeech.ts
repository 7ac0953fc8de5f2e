/*
 * Scores what was heard against the expected text, and gives the recogniser's spelling up to two
 * more chances. The plain texts are compared first, then the heard text with unified spellings,
 * then both texts with their numbers written as words. The best comparison wins as a whole, score
 * and words together.
 */
import { convertNumberToStr, hasNumberInStr } from "@/ui-framework/utils/convertNumberToStr";
import type { PronunciationMap } from "../../framework/texts/getPronunFromMap";
import { calculateScoreByWord } from "./calculateScoreByWord";
import { compareText } from "./compareText";
import type { SpokenWord } from "./SpokenWord";
import { unifySpellings } from "./unifySpellings";

export interface SpeechScore {
  /** From 0 to 100. */
  score: number;
  /** The expected text, word by word. */
  words: SpokenWord[];
}

/** How much of a text was understood. A recogniser's spelling is never the learner's fault. */
export function scoreSpeech(expected: string, heard: string, pronunciations?: PronunciationMap): SpeechScore {
  let best = compare(expected, heard, pronunciations);
  const retry = (nextExpected: string, nextHeard: string) => {
    // At 100 nothing can improve, so the comparison is spared. Below that only a higher score
    // replaces the best one; on a tie the earlier comparison stays.
    const next = best.score < 100 ? compare(nextExpected, nextHeard, pronunciations) : best;
    if (next.score > best.score) best = next;
  };
  const unified = unifySpellings(expected, heard);
  if (unified !== heard) retry(expected, unified);
  if (hasNumberInStr(expected + unified)) retry(convertNumberToStr(expected), convertNumberToStr(unified));
  return best;
}

function compare(expected: string, heard: string, pronunciations?: PronunciationMap): SpeechScore {
  const words = compareText(expected, heard, pronunciations);
  // Rounded before scores are compared, so 99.5 already counts as 100 and ends the retries.
  return { score: Math.round(calculateScoreByWord(words, 100)), words };
}
