import type { FullTranslation } from "@/dictionary/translation/FullTranslation";
import { findWords, getForms, groupMeanings } from "../dictionary/findWord";
import { getPronunciations } from "../dictionary/pronunciation";
import { getDefinitionGroups } from "./getDefinitionGroups";
import { getEnglish, getTranslations } from "./getTranslations";
import { translateText } from "./translateText";

interface Request {
  sourceText: string;
  sourceLanguageCode: string;
  translatedToLanguageCode: string;
  isDefsAll: boolean;
}

/** A translation with all that a dictionary says about the text; an empty record when nothing is known. */
export function translateFully({
  sourceText,
  sourceLanguageCode: from,
  translatedToLanguageCode: to,
  isDefsAll,
}: Request): FullTranslation & { sourceText?: string; definitionsAllGg?: object[] } {
  const isEnglish = from.startsWith("en");
  const words = isEnglish ? findWords(sourceText) : [];
  const [word] = words;
  const translations = isEnglish ? getTranslations(sourceText, to) : getEnglish(sourceText, from);
  // A word is answered as a dictionary lists it, without the capital that it has at the start of a sentence.
  const translation = translations[0]?.translations?.[0]?.[0] ?? translateText(sourceText, from, to);
  if (translation === undefined && !word) return {};
  const groups = groupMeanings(words.slice(0, 1));
  const definitions = getDefinitionGroups(words);
  return {
    // A word that only the English dictionary knows stays as it is.
    text: translation ?? sourceText,
    isCorrect: true,
    sourceText,
    ...(word && getForms(word)),
    source: {
      _id: word?.text ?? translations[0]?.headWord ?? sourceText,
      pronunciation: word ? getPronunciations(word.text) : [],
      pronunciationSound: "",
      // Of the main meanings: with the rare ones come words that nobody would expect.
      synonyms: [...new Set(groups.flatMap(({ meanings }) => meanings[0]?.synonyms ?? []))],
      originalResult: "",
      definitions,
      examples: (word?.meanings ?? [])
        .flatMap(({ examples }) => examples.map((text) => ({ text })))
        .slice(0, 10),
    },
    translations,
    ...(isDefsAll && {
      definitionsAllGg: definitions.flatMap((group) =>
        group.definitions.map((item) => ({ ...item, POS: group.type })),
      ),
    }),
  };
}
