import type { DialogLine } from "@/state/video/VideoRecord";
import { findWord } from "../dictionary/findWord";
import { getFrequencyLevel } from "../dictionary/frequency";

const kinds = ["noun", "verb", "adjective", "adverb"];

/** How many different words of each class and of each frequency level are spoken. */
export function countWords(lines: DialogLine[]): Record<string, number> {
  const texts = lines.flatMap(
    ({ transcript }) => transcript.toLowerCase().match(/[a-z]+(?:'[a-z]+)?/g) ?? [],
  );
  const words = new Map(
    texts.flatMap((text) => {
      const word = findWord(text);
      return word ? [[word.text, word] as const] : [];
    }),
  );
  const statistic: Record<string, number> = { total: words.size };
  const count = (name: string) => {
    statistic[name] = (statistic[name] ?? 0) + 1;
  };
  for (const { text, meanings } of words.values()) {
    const kind = meanings[0]?.kind ?? "";
    count(kinds.includes(kind) ? kind : "other");
    count(`level${getFrequencyLevel(text)}`);
  }
  return statistic;
}
