import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import { findWord, groupByKind } from "../dictionary/findWord";
import { getPronunciations } from "../dictionary/pronunciation";
import { getTranslations } from "./getTranslations";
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
  const word = from.startsWith("en") ? findWord(sourceText) : undefined;
  const translation = translateText(sourceText, from, to);
  if (translation === undefined && !word) return {};
  const groups = groupByKind(word?.meanings ?? []);
  const definitions = groups.map(({ kind, meanings }) => ({
    type: kind,
    definitions: meanings.map(({ definition, examples }) => ({ definition, example: examples[0] ?? "" })),
  }));
  return {
    // A word that only the English dictionary knows stays as it is.
    text: translation ?? sourceText,
    isCorrect: true,
    sourceText,
    source: {
      _id: word?.text ?? sourceText,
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
    translations: getTranslations(word?.text ?? sourceText, to),
    ...(isDefsAll && {
      definitionsAllGg: definitions.flatMap((group) =>
        group.definitions.map((item) => ({ ...item, POS: group.type })),
      ),
    }),
  };
}
