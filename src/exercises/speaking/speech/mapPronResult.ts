import { removeSpecialCharactersForSpeak } from "@/core/text/removeSpecialCharacters";
import { type Assessment, PronunciationErrorType } from "@/platform/speech-service";

export interface AssessedText {
  /** From 0 to 100. */
  totalPoint: number;
  /** The words of the expected text, each with its point from 0 to 1. */
  data: { value: string; point: number }[];
}

const clean = (word: string) => removeSpecialCharactersForSpeak(word, true);

/** Gives each word of the expected text the score with which it was said, in the order of the text. */
export function mapPronResult(expected: string, { Words }: Assessment): AssessedText {
  const words = expected.split(/\s+/).filter(Boolean);
  const keys = words.map(clean);
  const said = Words.filter(
    ({ PronunciationAssessment }) => PronunciationAssessment.ErrorType !== PronunciationErrorType.INSERTION,
  ).map(({ Word, PronunciationAssessment }) => ({
    key: clean(Word),
    score: PronunciationAssessment.AccuracyScore,
  }));
  // What came before the first word of the text was a false start.
  const start = keys.map((key) => said.findIndex((word) => word.key === key)).find((index) => index >= 0);
  // A dash between words has nothing to say.
  const scores = keys.map((key): number => (key ? 0 : 100));
  let last = -1;
  for (const { key, score } of said.slice(start)) {
    const position = key ? keys.indexOf(key, last + 1) : -1;
    if (position < 0) continue;
    scores[position] = score;
    last = position;
  }
  return {
    totalPoint: Math.round(scores.reduce((sum, score) => sum + score, 0) / Math.max(words.length, 1)),
    data: words.map((value, index) => ({ value, point: scores[index]! / 100 })),
  };
}
