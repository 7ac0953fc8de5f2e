import { startsUnspaced } from "./cutWords";
import { findWordPosition } from "./findWordPosition";
import { foldCase } from "./foldCase";
import { formatSpecialCharacter } from "./formatSpecialCharacter";
import type { SentenceSplit } from "./splitTextInSentence";

export interface SentencePartition extends SentenceSplit {
  /** The word was found inside a longer one and left as it is. */
  isCenterText?: boolean;
}

const stripPunctuation = (text: string): string =>
  formatSpecialCharacter(text, true).replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{M}\p{N}]+$/gu, "");

/** Like `splitTextInSentence`, but a word of which only the beginning was asked for is completed. */
export function splitTextInSentencePartition(
  sentence: string,
  word: string,
  isExact = false,
  keepWhole = false,
): SentencePartition {
  if (!sentence || !word) return { word: "", firstExam: "", lastExam: "" };

  const tokens = sentence.split(" ");
  const position = isExact
    ? tokens.indexOf(word)
    : tokens.findIndex(
        (token) => token === word || (token && stripPunctuation(token) === stripPunctuation(word)),
      );
  if (position >= 0) {
    return {
      word: tokens[position]!,
      firstExam: tokens.slice(0, position).join(" "),
      lastExam: tokens.slice(position + 1).join(" "),
    };
  }

  const offset = findWordPosition(foldCase(sentence), foldCase(word));
  if (offset < 0) return { word: "", firstExam: "", lastExam: sentence, isCenterText: false };
  const firstExam = sentence.slice(0, offset);
  const rest = sentence.slice(offset + word.length);
  // Where no spaces stand between words, what follows is the next word and not the end of this one.
  if (!rest || /^\s/.test(rest) || startsUnspaced(rest)) return { word, firstExam, lastExam: rest };
  const ending = keepWhole ? "" : rest.split(" ", 1)[0]!;
  return { word: word + ending, firstExam, lastExam: rest.slice(ending.length), isCenterText: keepWhole };
}
