import { toSearchText } from "@/core/text/toSearchText";
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import type { DialogLine } from "@/state/video/VideoRecord";
import { getVerbForms } from "../dictionary/inflection";
import { findSenses } from "../dictionary/wordNet";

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
  toSearchText(text)
    .replaceAll("’", "'")
    .match(/[\p{L}\p{N}']+/gu) ?? [];

function getForms(word: string, index: number, words: string[]): string[] {
  const bases = getPossibleBases(word);
  // "The left" and "turn left" are a side, and "a thought" is an idea: there, such words are no past of a verb.
  const isNoun =
    /^(a|an|the|turn)$/.test(words[index - 1] ?? "") &&
    findSenses(word).some(({ partOfSpeech }) => partOfSpeech === "noun");
  return [word, ...(isNoun ? bases.filter((base) => getVerbForms(base).past !== word) : bases)];
}
