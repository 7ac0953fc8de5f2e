/*
 * Splits a sentence into the text before a word, the word and the text after it. It looks first
 * for a token between spaces, then for the word anywhere in the case-folded sentence, and at last
 * repeats both once on plain characters. After that repeat the pieces come from the plain text,
 * not from the sentence as given.
 */
import { compareText } from "./compareText";
import { findWordPosition } from "./findWordPosition";
import { foldCase } from "./foldCase";
import { formatSpecialCharacter } from "./formatSpecialCharacter";

export interface SentenceSplit {
  word: string;
  /** The text before the word. */
  firstExam: string;
  /** The text after the word. */
  lastExam: string;
}

/** Without the word in the sentence, `word` is empty and `lastExam` is the whole sentence. */
export function splitTextInSentence(
  sentence: string,
  word: string,
  trimPieces = false,
  isLoose = false,
  noRetry = false,
): SentenceSplit {
  if (!sentence || !word) return { word: "", firstExam: "", lastExam: "" };
  const trim = (split: SentenceSplit): SentenceSplit =>
    trimPieces ? { ...split, firstExam: split.firstExam.trim(), lastExam: split.lastExam.trim() } : split;

  const tokens = sentence.split(" ");
  const exact = tokens.indexOf(word);
  const position = exact < 0 && isLoose ? tokens.findIndex((token) => compareText(token, word)) : exact;
  if (position >= 0) {
    const after = tokens.slice(position + 1).join(" ");
    return trim({
      word: exact < 0 ? tokens[position]!.toLowerCase() : word,
      firstExam: `${tokens.slice(0, position).join(" ")} `,
      lastExam: position === tokens.length - 1 ? "" : ` ${after}`,
    });
  }

  const offset = findWordPosition(foldCase(sentence), foldCase(word));
  if (offset >= 0) {
    return trim({
      word,
      firstExam: sentence.slice(0, offset),
      lastExam: sentence.slice(offset + word.length),
    });
  }
  // `noRetry` is set only by the call below, so the recursion ends after one more pass.
  if (noRetry) return trim({ word: "", firstExam: "", lastExam: sentence });
  const [plainSentence, plainWord] = [sentence, word].map((text) =>
    formatSpecialCharacter(text).normalize("NFC"),
  );
  return splitTextInSentence(plainSentence!, plainWord!, trimPieces, isLoose, true);
}
