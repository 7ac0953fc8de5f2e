import { cutWords } from "@/core/text/cutWords";
import type { ReadWord } from "@/state/read-aloud/SpeakingController";
import type { SpokenChunk } from "@/state/read-aloud/SpokenChunk";
import { textSplitter } from "./textSplitter";

/** A part of a text as `SpeakingController` reads it. The words have their offsets in the whole text. */
export function createReading(
  text: string,
  from: number,
  to: number,
  languageCode: string,
): { words: ReadWord[]; chunks: SpokenChunk[] } {
  const words: ReadWord[] = [];
  const chunks = textSplitter(text, from, to).map(({ start, end }) => {
    // A voice would pause where a line ends. Each character keeps its place.
    const sentence = text.slice(start, end).replace(/\s/g, " ");
    const own = cutWords(sentence, languageCode);
    const first = words.length;
    words.push(...own.map(({ word, index }) => ({ word, index: start + index })));
    return { sentence, indexArr: own.map((_, place) => first + place), wordArr: own.map(({ word }) => word) };
  });
  // A line of nothing but dots or dashes would be a long silence.
  return { words, chunks: chunks.filter(({ wordArr }) => wordArr.length > 0) };
}
