import type { ThesaurusEntry, ThesaurusWord } from "@/dictionary/documents/DictionaryDocument";
import type { Word } from "./findWord";
import { getFrequencyRank } from "./frequency";
import { findSenses, follow } from "./wordNet";

const wordsPerGroup = 12;
/** Nobody who looks for another word means one that is still rarer. */
const rarestInTitle = 12_000;

/** By the place of the meaning among those of its word class, the usual one first. */
const POPULARITIES = [100, 50, 10, 5];

/** Each word once, with the popularity of the first meaning that has it. */
function toList(wordsByMeaning: string[][], word: string, sign: 1 | -1): ThesaurusWord[] {
  const seen = new Set([word.toLowerCase()]);
  return POPULARITIES.flatMap((popularity, place) =>
    (wordsByMeaning[place] ?? [])
      .filter((other) => !seen.has(other.toLowerCase()) && seen.add(other.toLowerCase()))
      .map((other) => ({ word: other, popularity: sign * popularity })),
  ).slice(0, wordsPerGroup);
}

/** The words of the same and of the opposite meaning, for the meanings that the dictionary lists and in their order. */
export function getThesaurus({ text: word, meanings }: Word): ThesaurusEntry[] {
  return [...Map.groupBy(meanings, ({ kind }) => kind)]
    .map(([pos, group]) => {
      const synonyms = group.map((meaning) => meaning.synonyms);
      const opposites = findSenses(word)
        .filter(({ partOfSpeech }) => partOfSpeech === pos)
        .map((sense) =>
          follow(sense, "!", word)
            .flatMap(({ words }) => words)
            .sort((a, b) => getFrequencyRank(a) - getFrequencyRank(b)),
        );
      const title = synonyms[0]?.find((other) => getFrequencyRank(other) < rarestInTitle);
      return {
        nameTab: title ? `${word} ~ ${title}` : word,
        pos,
        synonyms: toList(synonyms, word, -1),
        antonyms: toList(opposites, word, 1),
      };
    })
    .filter(({ synonyms, antonyms }) => synonyms.length + antonyms.length > 0);
}
