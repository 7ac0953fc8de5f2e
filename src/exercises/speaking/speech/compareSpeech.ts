import { diffChars } from "diff";
import { get } from "@/core/config/remoteSettings";
import { removeSpecialCharactersForSpeak } from "@/core/text/removeSpecialCharacters";
import { getPronunFromMap, type PronunciationMap } from "../getPronunFromMap";
import { mapToOldData, type SpokenWord } from "./SpokenWord";
import { splitTranscript } from "./transcript";

const getLongestCommonRun = (first: string, second: string): number =>
  Math.max(
    0,
    ...diffChars(second, first).map(({ added, removed, value }) => (added || removed ? 0 : value.length)),
  );

/** Pairs each character with one of the same value, wherever it stands. */
function countPairs(first: string, second: string): number {
  const left = second.split("");
  return first.split("").filter((character) => {
    const index = left.indexOf(character);
    if (index >= 0) left.splice(index, 1);
    return index >= 0;
  }).length;
}

/** How much of a spoken answer matches; the server picks how strictly to count. */
export function countMatchingCharacters(firstText: string, secondText: string): number {
  const [first, second] = [firstText, secondText].map((text) => text.toLowerCase().trim()) as [
    string,
    string,
  ];
  const mode = get("compareSpeakType1") ?? "type1";
  if (mode === "type1") return getLongestCommonRun(first, second);
  const pairs = countPairs(first, second);
  return mode === "type2" ? pairs : Math.min(getLongestCommonRun(first, second), pairs);
}

/** Less alike than this, and another word was heard. */
const ALIKE = 0.5;

const clean = (text: string) => removeSpecialCharactersForSpeak(text, true);

/** Each with the hyphen that follows it, so that the text still reads as it was written. */
function getWords(text: string): string[] {
  const gaps = text.match(/[\s-]+/g) ?? [];
  return splitTranscript(text).flatMap((word, index) => (word ? word + (gaps[index] ?? "").trimEnd() : []));
}

/** The share of the letters that match. */
function getLikeness(first: string, second: string): number {
  const share = (2 * countMatchingCharacters(first, second)) / (first.length + second.length);
  return share < ALIKE ? 0 : share;
}

/**
 * Judges each word of the expected text by what a recogniser has understood. Words that sound alike are the same to
 * the ear: `pronunciations` tells which do. More words than expected do no harm.
 */
export function compareSpeech(
  expected: string,
  heard: string,
  pronunciations: PronunciationMap = {},
): SpokenWord[] {
  const words = getWords(expected);
  const heardWords = splitTranscript(heard).filter(clean);
  // Recognisers write some words together or apart, and some languages have no blanks.
  if (clean(expected) !== "" && clean(expected) === clean(heard))
    return mapToOldData(words.map((value) => ({ value, point: 1 })));
  const sound = (word: string) => clean(getPronunFromMap(clean(word), pronunciations));
  const judge = (word: string, other: string) => {
    const [first, second] = [clean(word), clean(other)];
    return first === second || sound(word) === sound(other) ? 1 : getLikeness(first, second);
  };
  const points = align(words, heardWords, judge);
  // A dash between words has nothing to say.
  return mapToOldData(words.map((value, index) => ({ value, point: clean(value) ? points[index]! : 1 })));
}

/** Pairs the words in order so that they are as alike as possible in all, and gives the likeness of each. */
function align(
  words: readonly string[],
  heard: readonly string[],
  judge: (word: string, heard: string) => number,
): number[] {
  const likeness = words.map((word) => heard.map((other) => judge(word, other)));
  // best[i][j]: of the words from i on with those heard from j on.
  const best = Array.from({ length: words.length + 1 }, () => Array<number>(heard.length + 1).fill(0));
  for (let i = words.length - 1; i >= 0; i--)
    for (let j = heard.length - 1; j >= 0; j--)
      best[i]![j] = Math.max(best[i + 1]![j]!, best[i]![j + 1]!, best[i + 1]![j + 1]! + likeness[i]![j]!);
  const points = words.map(() => 0);
  for (let i = 0, j = 0; i < words.length && j < heard.length; ) {
    if (best[i]![j] === best[i]![j + 1]) j++;
    else if (best[i]![j] === best[i + 1]![j]) i++;
    else points[i] = likeness[i++]![j++]!;
  }
  return points;
}
