import { loadDefaultJapaneseParser, loadDefaultSimplifiedChineseParser, loadDefaultThaiParser } from "budoux";

// Phones have no Intl.Segmenter, so every platform cuts scripts without spaces with the same small models.
const LOADERS = {
  zh: loadDefaultSimplifiedChineseParser,
  ja: loadDefaultJapaneseParser,
  th: loadDefaultThaiParser,
};
type Script = keyof typeof LOADERS;
const parsers: Partial<Record<Script, ReturnType<typeof loadDefaultThaiParser>>> = {};

const WORD = /[\p{L}\p{M}\p{N}]+(?:['’-][\p{L}\p{M}\p{N}]+)*/gu;
const UNSPACED =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Thai}\p{Script=Khmer}\p{Script=Lao}\p{Script=Myanmar}ー]+/gu;

/** There are no models for these. Browsers know their words; elsewhere a syllable is what can be touched. */
const SYLLABLES = {
  km: /[\u1780-\u17b3](?:\u17d2[\u1780-\u17b3])*[\u17b4-\u17d1\u17d3\u17dd]*(?:[\u1780-\u17a2](?:\u17cb|(?![\u17b4-\u17d3\u17dd])))?/g,
  lo: /[\u0ec0-\u0ec4]?[\u0e81-\u0eae\u0edc-\u0edf][\u0eb0-\u0ebd\u0ec8-\u0ecd]*(?:[ວຽອ](?![\u0eb0-\u0ebd\u0ec8-\u0ecd]))?(?:[ກງຍດນບມຢວ](?![\u0eb0-\u0ebd\u0ec8-\u0ecd]))?/g,
  my: /(?:[\u1000-\u102a\u103f](?:\u1039[\u1000-\u1021])*)[\u102b-\u1038\u103a-\u103e]*(?:[\u1000-\u1021](?=\u103a)[\u1037\u1038\u103a]*)*/g,
};

function cutSyllables(text: string, language: keyof typeof SYLLABLES): string[] {
  if (Intl.Segmenter)
    return [...new Intl.Segmenter(language, { granularity: "word" }).segment(text)].map(
      ({ segment }) => segment,
    );
  const starts = [...text.matchAll(SYLLABLES[language])]
    .map(({ index }) => index)
    .filter((index) => index > 0);
  return [0, ...starts].map((start, place) => text.slice(start, starts[place]));
}

function cutUnspaced(text: string, languageCode: string): string[] {
  const language = /\p{Script=Khmer}/u.test(text)
    ? "km"
    : /\p{Script=Lao}/u.test(text)
      ? "lo"
      : /\p{Script=Myanmar}/u.test(text)
        ? "my"
        : undefined;
  if (language) return cutSyllables(text, language);
  const isJapanese = languageCode.startsWith("ja") || /[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text);
  const script = /\p{Script=Thai}/u.test(text) ? "th" : isJapanese ? "ja" : "zh";
  parsers[script] ??= LOADERS[script]();
  // The models know whole sentences: without its full stop, the last word of one is often cut in two.
  const words = parsers[script].parse(`${text}。`);
  return words.map((word) => word.replace("。", "")).filter((word) => word);
}

export interface CutWord {
  word: string;
  index: number;
}

/** The words of a text with their offsets, also where the script puts no spaces between them. */
export function cutWords(text: string, languageCode = ""): CutWord[] {
  const words: CutWord[] = [];
  for (const { 0: match, index: start } of text.matchAll(WORD)) {
    let end = 0;
    for (const { 0: run, index } of match.matchAll(UNSPACED)) {
      if (index > end) words.push({ word: match.slice(end, index), index: start + end });
      end = index;
      for (const word of cutUnspaced(run, languageCode)) {
        words.push({ word, index: start + end });
        end += word.length;
      }
    }
    if (end < match.length) words.push({ word: match.slice(end), index: start + end });
  }
  return words;
}

/** Whether the script of the text's first character puts no spaces between words. */
export const startsUnspaced = (text: string): boolean => text.search(UNSPACED) === 0;
