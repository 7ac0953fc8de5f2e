import { removeSpecialCharactersForSpeak } from "@/core/text/removeSpecialCharacters";
import { type Assessment, PronunciationErrorType } from "@/platform/speech-service";
import { foldEnglishSpelling } from "@/state/terms/foldEnglishSpelling";
import type { PronunciationMap } from "../getPronunFromMap";
import { compareSpeech } from "./compareSpeech";
import { FREE_MODE_POINT_PER_QUESTION, getTitleFromScore, handleScoreRate } from "./SpeakingScoreRating";
import { mapToOldData, type SpokenWord } from "./SpokenWord";

/** Ways to write the same words. A recogniser picks one, whichever the text has. */
const mapTextSpeak: readonly (readonly [string, string])[] = [
  ["okay", "ok"],
  ["mister", "mr."],
  ["mister", "mr"],
  ["missus", "mrs."],
  ["missus", "mrs"],
  ["doctor", "dr."],
  ["doctor", "dr"],
  ["percent", "%"],
  ["and", "&"],
  ["going to", "gonna"],
  ["want to", "wanna"],
  ["got to", "gotta"],
  ["because", "'cause"],
  ["television", "tv"],
  ["cannot", "can't"],
];

const WORD = /\p{L}+/gu;

const find = (spelling: string) =>
  new RegExp(`(?<!\\p{L})${spelling.replaceAll(".", "\\.")}(?!\\p{L})`, "giu");

/** What was heard, in the spelling of the expected text. */
function unifySpellings(expected: string, heard: string): string {
  const pairs = mapTextSpeak.flatMap(([first, second]) => [
    [first, second] as const,
    [second, first] as const,
  ]);
  const unified = pairs.reduce((text, [written, recognised]) => {
    if (!find(written).test(expected) || find(recognised).test(expected)) return text;
    return text.replace(find(recognised), ` ${written} `).replace(/\s+/g, " ").trim();
  }, heard);
  const words = new Map(expected.match(WORD)?.map((word) => [foldEnglishSpelling(word), word]));
  return unified.replace(WORD, (word) => words.get(foldEnglishSpelling(word)) ?? word);
}

interface AssessedText {
  /** From 0 to 100. */
  totalPoint: number;
  /** The words of the expected text, each with its point from 0 to 1. */
  data: { value: string; point: number }[];
}

const clean = (word: string) => removeSpecialCharactersForSpeak(word, true);

/** Gives each word of the expected text the score with which it was said, in the order of the text. */
function mapPronResult(expected: string, { Words }: Assessment): AssessedText {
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

const SMALL =
  "zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen".split(
    " ",
  );
const TENS = "twenty thirty forty fifty sixty seventy eighty ninety".split(" ");
const SCALES = ["", "thousand", "million", "billion", "trillion", "quadrillion"];

function spellGroup(value: number): string {
  if (value >= 100) {
    const rest = value % 100;
    return [SMALL[Math.floor(value / 100)], "hundred", rest ? spellGroup(rest) : ""]
      .filter(Boolean)
      .join(" ");
  }
  if (value < 20) return SMALL[value] ?? "";
  const unit = value % 10;
  return [TENS[Math.floor(value / 10) - 2], unit ? SMALL[unit] : ""].filter(Boolean).join("-");
}

/** A whole number as Americans say it: "one thousand two hundred thirty-four". */
function numberToWordsUSA(value: number): string {
  if (value === 0) return "zero";
  const groups: string[] = [];
  for (let rest = value, scale = 0; rest > 0; rest = Math.floor(rest / 1000), scale++) {
    const group = rest % 1000;
    if (group) groups.unshift([spellGroup(group), SCALES[scale]].filter(Boolean).join(" "));
  }
  return groups.join(" ");
}

const hasNumberInStr = (text?: string | null): boolean => /\d/.test(text ?? "");

/** Spells the numbers in an English text, as a speech recogniser may have heard them. Leading zeros stay. */
export const convertNumberToStr = (text: string): string =>
  text.replace(/[1-9]\d*|0(?!\d)/g, (digits) => {
    const value = Number(digits);
    return Number.isSafeInteger(value) ? numberToWordsUSA(value) : digits;
  });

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
