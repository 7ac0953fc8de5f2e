import { getFrequencyRank } from "./frequency";
import { type Language, readMeanings, toBareForm, wordsByTranslation } from "./learnersDictionary";
import { remember } from "./remember";

/** Low for the usual word: it has hardly any other meaning. "Ăn" is "eat", though one can "have" a cake. */
function getRank(word: string, translation: string, language: Language): number {
  const meanings = readMeanings(word);
  const texts = meanings.flatMap(({ translations }) => translations[language]);
  const [first = ""] = texts;
  const isFirst = [first, toBareForm(first, meanings[0]?.kind ?? "")].some(
    (text) => text.toLowerCase() === translation,
  );
  // Not "Dr" and "gonna" first.
  const isPlain = !meanings.some(
    ({ kind }) => kind === "contraction" || (kind === "noun" && word !== word.toLowerCase()),
  );
  return (
    Math.min(getFrequencyRank(word) + 1, 100_000) * texts.length * (isPlain ? 1 : 4) * (isFirst ? 1 : 20)
  );
}

const createFinder = (language: Language) =>
  remember((translation): string[] => {
    const words = [...(wordsByTranslation[language]().get(translation.toLowerCase()) ?? [])];
    // "AI" is no "ai", which means "who".
    const exact = words.filter((word) =>
      readMeanings(word).some(({ translations }) => translations[language].includes(translation)),
    );
    const ranks = new Map(words.map((word) => [word, getRank(word, translation.toLowerCase(), language)]));
    return (exact.length > 0 ? exact : words).sort((a, b) => (ranks.get(a) ?? 0) - (ranks.get(b) ?? 0));
  });

const finders = { vi: createFinder("vi"), zh: createFinder("zh") };

/** The English words for one of another language: first those whose usual meaning it is, the frequent ones before. */
export const findEnglish = (text: string, language: Language): string[] => finders[language](text);
