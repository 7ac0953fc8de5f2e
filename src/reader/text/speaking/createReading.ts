import { cutSentences } from "@/core/text/cutSentences";
import { cutWords } from "@/core/text/cutWords";
import type { TextRange } from "@/core/text/TextRange";
import type { SpokenChunk } from "@/state/read-aloud/SpeakEngine";
import type { ReadWord } from "@/state/read-aloud/SpeakingController";

/** What voices and the speech service take at once, in characters. */
const LIMIT = 170;

/** The best place to take breath before the limit: behind a clause, else between two words. */
function findBreath(sentence: string): number {
  const start = sentence.slice(0, LIMIT + 1);
  const clause = Math.max(...[", ", "; ", ": ", " – ", " — "].map((mark) => start.lastIndexOf(mark)));
  if (clause > 0) return start.indexOf(" ", clause + 1) + 1 || clause + 1;
  const unspaced = Math.max(...["，", "、", "；", "："].map((mark) => start.lastIndexOf(mark)));
  if (unspaced > 0) return unspaced + 1;
  const space = start.lastIndexOf(" ");
  if (space > 0) return space + 1;
  // Scripts without spaces are cut between words, a long word of the others never.
  const words = cutWords(start);
  if (words.length > 1) return words.at(-1)!.index;
  return sentence.indexOf(" ") + 1 || sentence.length;
}

/** Cuts a text, or a part of it, into pieces to be spoken one after the other. */
export function textSplitter(text: string, from = 0, to = text.length): TextRange[] {
  return cutSentences(text, from, to).flatMap(({ start, end }) => {
    const pieces: TextRange[] = [];
    let place = start;
    while (end - place > LIMIT) {
      const next = place + findBreath(text.slice(place, end));
      pieces.push({ start: place, end: place + text.slice(place, next).trimEnd().length });
      place = next;
    }
    if (place < end) pieces.push({ start: place, end });
    return pieces;
  });
}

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
