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
const UNSPACED = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Thai}ー]+/gu;

function cutUnspaced(text: string, languageCode: string): string[] {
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
