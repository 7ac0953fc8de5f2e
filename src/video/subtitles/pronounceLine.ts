import { cutWords } from "@/core/text/cutWords";
import type { Pronunciations } from "@/dictionary/offline/PronunModel";
import { parsePronunSimple } from "@/dictionary/phonetics/parsePronunSimple";

/** Word by word; a name or number that the table lacks stands as it is written. Empty when it knows no word. */
export function pronounceLine(text: string, data: Pronunciations): string {
  const words = cutWords(text).map(({ word }) => ({ word, sound: parsePronunSimple(data, word) }));
  return words.some(({ sound }) => sound) ? words.map(({ word, sound }) => sound || word).join(" ") : "";
}
