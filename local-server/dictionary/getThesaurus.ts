import type { ThesaurusEntry } from "@/dictionary/documents/DictionaryDocument";
import { findSenses, follow, partsOfSpeech } from "./wordNet";

const wordsPerGroup = 12;

const toList = (words: string[], word: string) =>
  [...new Set(words)]
    .filter((other) => other.toLowerCase() !== word.toLowerCase())
    .slice(0, wordsPerGroup)
    .map((other) => ({ word: other }));

/** The words of the same and of the opposite meaning. */
export function getThesaurus(word: string): ThesaurusEntry[] {
  const senses = findSenses(word);
  return partsOfSpeech
    .map((pos) => {
      const ofPart = senses.filter(({ partOfSpeech }) => partOfSpeech === pos).slice(0, 4);
      const opposites = ofPart.flatMap((sense) => follow(sense, "!", word).flatMap(({ words }) => words));
      return {
        pos,
        synonyms: toList(
          ofPart.flatMap(({ words }) => words),
          word,
        ),
        antonyms: toList(opposites, word),
      };
    })
    .filter(({ synonyms, antonyms }) => synonyms.length + antonyms.length > 0);
}
