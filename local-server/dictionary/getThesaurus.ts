import type { ThesaurusEntry, ThesaurusWord } from "@/dictionary/documents/DictionaryDocument";
import type { Word } from "./findWord";
import { findSenses, follow } from "./wordNet";

const wordsPerGroup = 12;

/** By the place of the sense among those of its word class, the commonest first. */
const POPULARITIES = [100, 50, 10, 5];

/** Each word once, with the popularity of the first sense that has it. */
function toList(wordsBySense: string[][], word: string, sign: 1 | -1): ThesaurusWord[] {
  const seen = new Set([word.toLowerCase()]);
  return POPULARITIES.flatMap((popularity, place) =>
    (wordsBySense[place] ?? [])
      .filter((other) => !seen.has(other.toLowerCase()) && seen.add(other.toLowerCase()))
      .map((other) => ({ word: other, popularity: sign * popularity })),
  ).slice(0, wordsPerGroup);
}

/** The words of the same and of the opposite meaning, for the meanings that the dictionary lists and in their order. */
export function getThesaurus({ text: word, meanings }: Word): ThesaurusEntry[] {
  const senses = findSenses(word).filter(({ id }) => meanings.some((meaning) => meaning.id === id));
  return [...new Set(meanings.map(({ kind }) => kind))]
    .map((pos) => {
      const ofPart = senses.filter(({ partOfSpeech }) => partOfSpeech === pos).slice(0, POPULARITIES.length);
      const opposites = ofPart.map((sense) => follow(sense, "!", word).flatMap(({ words }) => words));
      const synonyms = toList(
        ofPart.map(({ words }) => words),
        word,
        -1,
      );
      const nameTab = synonyms[0] ? `${word} ~ ${synonyms[0].word}` : word;
      return { nameTab, pos, synonyms, antonyms: toList(opposites, word, 1) };
    })
    .filter(({ synonyms, antonyms }) => synonyms.length + antonyms.length > 0);
}
