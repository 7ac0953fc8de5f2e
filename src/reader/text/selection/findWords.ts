import { cutWords } from "@/core/text/cutWords";
import { findSentence } from "@/core/text/findSentence";
import type { TextRange } from "@/core/text/TextRange";

/** A script without spaces can only be cut into words by whole sentences. */
function cutSentenceAt(text: string, offset: number, languageCode: string) {
  const sentence = findSentence(text, offset);
  const words = cutWords(text.slice(sentence.start, sentence.end), languageCode).map(({ word, index }) => ({
    start: sentence.start + index,
    end: sentence.start + index + word.length,
  }));
  return { sentence, words };
}

export const findWordAt = (text: string, offset: number, languageCode: string): TextRange | undefined =>
  cutSentenceAt(text, offset, languageCode).words.find(({ start, end }) => start <= offset && offset < end);

/** The first word that begins at or behind an offset. */
export function findNextWord(text: string, offset: number, languageCode: string): TextRange | undefined {
  for (let place = offset; place < text.length; ) {
    const { sentence, words } = cutSentenceAt(text, place, languageCode);
    const word = words.find(({ start }) => start >= offset);
    if (word) return word;
    place = Math.max(sentence.end, place) + 1;
  }
  return undefined;
}

/** The last word that begins before an offset. */
export function findPreviousWord(text: string, offset: number, languageCode: string): TextRange | undefined {
  for (let place = offset - 1; place >= 0; ) {
    const { sentence, words } = cutSentenceAt(text, place, languageCode);
    const word = words.findLast(({ start }) => start < offset);
    if (word) return word;
    place = Math.min(sentence.start, place) - 1;
  }
  return undefined;
}
