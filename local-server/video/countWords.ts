/*
 * Looks up each spoken word in the dictionary and tallies the entries found, each one once however
 * often it is said.
 */
import type { DialogLine } from "@/state/video/VideoRecord";
import { findWord } from "../dictionary/findWord";
import { getFrequencyLevel } from "../dictionary/frequency";

const kinds = ["noun", "verb", "adjective", "adverb"];

/** The different words that are spoken, and how many of each class and of each frequency level they are. */
export function countWords(lines: DialogLine[]) {
  // A straight apostrophe counts only between letters: "it's" is one word, while quotation marks
  // around a word and digits fall away.
  const texts = lines.flatMap(
    ({ transcript }) => transcript.toLowerCase().match(/\p{L}+(?:'\p{L}+)?/gu) ?? [],
  );
  const words = new Map(
    texts.flatMap((text) => {
      // Words without an entry are left out, and those that lead to the same entry share one key.
      const word = findWord(text);
      return word ? [[word.text, word] as const] : [];
    }),
  );
  const statistic: Record<string, number> = { total: words.size };
  const wordsInfo: Record<string, { pos: string; level: number }> = {};
  const count = (name: string) => {
    statistic[name] = (statistic[name] ?? 0) + 1;
  };
  for (const { text, meanings } of words.values()) {
    const kind = meanings[0]?.kind ?? "";
    // Only the first meaning decides the class. The fallbacks "other" and 5 give each word one
    // class and one level, so either group adds up to `total`.
    const info = { pos: kinds.includes(kind) ? kind : "other", level: getFrequencyLevel(text) ?? 5 };
    wordsInfo[text] = info;
    count(info.pos);
    count(`level${info.level}`);
  }
  return { wordsInfo, statisticData: { statistic } };
}
