import type { FullTranslation } from "@/dictionary/translation/FullTranslation";
import { findPhrases } from "../dictionary/findPhrases";
import { findWords, getForms, groupMeanings } from "../dictionary/findWord";
import { getPronunciations } from "../dictionary/pronunciation";
import { getDefinitionGroups } from "./getDefinitionGroups";
import { getEnglish, getTranslations } from "./getTranslations";
import type { Translator } from "./Translator";
import { translateText } from "./translateText";

interface Request {
  sourceText: string;
  sourceLanguageCode: string;
  translatedToLanguageCode: string;
}

/** A translation with all that a dictionary says about the text; an empty record when nothing is known. */
export async function translateFully(
  { sourceText, sourceLanguageCode: from, translatedToLanguageCode: to }: Request,
  translator?: Translator,
): Promise<FullTranslation & { sourceText?: string }> {
  const isEnglish = from.startsWith("en");
  const words = isEnglish ? findWords(sourceText) : [];
  const [word] = words;
  const translations = isEnglish
    ? getTranslations(sourceText, to)
    : to.startsWith("en")
      ? getEnglish(sourceText, from)
      : [];
  const translated = await translateText(sourceText, from, to, translator).catch((failure: unknown) => {
    // The dictionary explains the word all the same.
    if (!word) throw failure;
    return undefined;
  });
  const translation = translated ?? translations[0]?.translations?.[0]?.[0];
  if (translation === undefined && !word) return {};
  const groups = groupMeanings(words.slice(0, 1));
  return {
    // A word that only the English dictionary knows stays as it is.
    text: translation ?? sourceText,
    isCorrect: true,
    sourceText,
    ...(word && getForms(word)),
    source: {
      _id: word?.text ?? translations[0]?.headWord ?? sourceText,
      pronunciation: word ? getPronunciations(word.text, word.meanings[0]?.kind) : [],
      pronunciationSound: "",
      // Of the main meanings: with the rare ones come words that nobody would expect.
      synonyms: [...new Set(groups.flatMap(({ meanings }) => meanings[0]?.synonyms ?? []))],
      originalResult: "",
      definitions: getDefinitionGroups(words),
      examples: (word?.meanings ?? [])
        .flatMap(({ examples }) => examples.map((text) => ({ text })))
        .slice(0, 10),
    },
    translations,
    phrases: findPhrases(words),
  };
}
