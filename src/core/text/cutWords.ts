import { wordCutter } from "@/platform/word-cutter";

const WORD = /[\p{L}\p{M}\p{N}]+(?:['’-][\p{L}\p{M}\p{N}]+)*/gu;
const UNSPACED =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Thai}\p{Script=Khmer}\p{Script=Lao}\p{Script=Myanmar}ー]+/gu;

/** Where the device doesn't know the words, Japanese is cut by its kinds of letters, and all else into syllables. */
const JAPANESE = /[\p{Script=Han}々]+|[\p{Script=Katakana}ー]+|\p{Script=Hiragana}+/gu;
const SYLLABLES = new RegExp(
  [
    // Chinese
    /\p{Script=Han}/u,
    // Khmer
    /[\u1780-\u17b3](?:\u17d2[\u1780-\u17b3])*[\u17b4-\u17d1\u17d3\u17dd]*(?:[\u1780-\u17a2](?:\u17cb|(?![\u17b4-\u17d3\u17dd])))?/,
    // Thai
    /[เ-ไ]?(?:ห(?=[งญนมยรลว]))?[ก-ฮ](?:[รลว](?=[\u0e30-\u0e3a\u0e45-\u0e4eอ]))?[\u0e30-\u0e3a\u0e45-\u0e4e]*(?:[วยอ](?![\u0e30-\u0e3a\u0e45-\u0e4e]))?(?:[กงดนบมยว](?![\u0e30-\u0e3a\u0e45-\u0e4e]))?/,
    // Lao
    /[\u0ec0-\u0ec4]?[\u0e81-\u0eae\u0edc-\u0edf][\u0eb0-\u0ebd\u0ec8-\u0ecd]*(?:[ວຽອ](?![\u0eb0-\u0ebd\u0ec8-\u0ecd]))?(?:[ກງຍດນບມຢວ](?![\u0eb0-\u0ebd\u0ec8-\u0ecd]))?/,
    // Burmese
    /(?:[\u1000-\u102a\u103f](?:\u1039[\u1000-\u1021])*)[\u102b-\u1038\u103a-\u103e]*(?:[\u1000-\u1021](?=\u103a)[\u1037\u1038\u103a]*)*/,
  ]
    .map(({ source }) => source)
    .join("|"),
  "gu",
);

function guessWords(run: string, languageCode: string): string[] {
  const isJapanese = languageCode.startsWith("ja") || /[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(run);
  const starts = [...run.matchAll(isJapanese ? JAPANESE : SYLLABLES)]
    .map(({ index }) => index)
    .filter((index) => index > 0);
  return [0, ...starts].map((start, place) => run.slice(start, starts[place]));
}

/** These lean on the word behind them, as in “l’homme” and “dell’arte”, and are words all the same. */
const LEANING: Record<string, string> = {
  fr: "[cdjlmnst]|(?:jus|lors|puis|quoi)?qu",
  it: "[cdlmnstv]|gl|un|[dn]ell|d?all|sull|coll|quell|quest|bell|sant|anch|com|dov|cos|quand|tutt|mezz|senz|nient|(?:ness|qualc|ciasc|alc)un",
};
const toPattern = (words: string) => new RegExp(`^(?!c['’]est-à-)(?:${words})['’](?=\\p{L})`, "iu");
const leaningWords = new Map(
  Object.entries(LEANING).map(([language, words]) => [language, toPattern(words)]),
);

export interface CutWord {
  word: string;
  index: number;
}

/** The words of a text with their offsets, also where the script puts no spaces between them. */
export function cutWords(text: string, languageCode = ""): CutWord[] {
  const words: CutWord[] = [];
  const leaning = leaningWords.get(languageCode.slice(0, 2).toLowerCase());
  for (const { 0: match, index: start } of text.matchAll(WORD)) {
    let end = 0;
    const add = (word: string) => {
      words.push({ word, index: start + end });
      end += word.length;
    };
    for (let short = leaning?.exec(match); short; short = leaning?.exec(match.slice(end))) add(short[0]);
    for (const { 0: run, index } of match.matchAll(UNSPACED)) {
      if (index > end) add(match.slice(end, index));
      for (const word of wordCutter.cut(run) ?? guessWords(run, languageCode)) add(word);
    }
    if (end < match.length) add(match.slice(end));
  }
  return words;
}

/** Lets the device find the words of a text that is about to be shown. Undefined when it needs no time for that. */
export function prepareWords(text: string): Promise<void> | undefined {
  if (!wordCutter.learn || text.search(UNSPACED) < 0) return undefined;
  return wordCutter.learn((text.match(WORD) ?? []).flatMap((match) => match.match(UNSPACED) ?? []));
}

/** Whether the script of the text's first character puts no spaces between words. */
export const startsUnspaced = (text: string): boolean => text.search(UNSPACED) === 0;
