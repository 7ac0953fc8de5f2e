import type { DialogLine } from "@/state/video/VideoRecord";
import { getPossibleBases } from "../dictionary/inflection";

/** The lines that hold a word or phrase, in any of its forms: "sing" also finds "singing" and "sang". */
export function findHits(lines: DialogLine[], text: string): DialogLine[] {
  const wanted = splitWords(text).map(getForms);
  if (wanted.length === 0) return [];
  return lines.filter(({ transcript }) => {
    const words = splitWords(transcript).map(getForms);
    return words.some((_, start) =>
      wanted.every((forms, index) => words[start + index]?.some((form) => forms.includes(form))),
    );
  });
}

const splitWords = (text: string): string[] =>
  text
    .toLowerCase()
    .replaceAll("’", "'")
    .match(/[\p{L}\p{N}']+/gu) ?? [];

const getForms = (word: string): string[] => [word, ...getPossibleBases(word)];
