/*
 * Turns a translator's answer into the observable tree that the look-ups show. The texts that can
 * be added are brought to one Unicode form and compared with the meanings saved for the looked-up
 * word, which decides their marks. The walk over the translation groups also takes out the main
 * translation and keeps its word class for the group that leads the result.
 */
import { compareText } from "@/core/text/compareText";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import type { WordAdded } from "../terms/convertVocabularyToWordAdded";
import type { FullTranslation } from "./FullTranslation";
import {
  ObservableTranslateDefinition,
  ObservableTranslateDefinitions,
  ObservableTranslateExample,
  ObservableTranslateFull,
  ObservableTranslateSource,
  ObservableTranslateTranslation,
  ObservableTranslateTranslations,
} from "./ObservableTranslateFull";

const parser = new DefinitionExtraFieldParser();
/**
 * An accented letter can be one code point or a letter plus a combining mark; without one form,
 * `===` and the set lookup would miss equal words.
 */
const compose = (text = "") => text.normalize("NFC");

/**
 * The translation of `searchText` as the look-ups show it, the main translation in a group of its own before the
 * others. What stands among `wordsAdded`, the terms of the word book, is marked as added.
 */
export function convertToObservableTranslates(
  result: FullTranslation | null | undefined,
  searchText = "",
  wordsAdded: readonly WordAdded[] = [],
): ObservableTranslateFull {
  const isEmpty = !result || Object.keys(result).length === 0;
  const { source = {}, translations = [], isCorrect = false, ...rest } = result ?? {};
  const originText = isEmpty ? "" : compose(searchText);
  const text = compose(rest.text).trim();

  const saved = wordsAdded.find((word) => compareText(word.text, originText))?.definitions ?? [];
  // The set holds bare meanings, so "[n] mèo\n[note: a pet]" marks the item "mèo"; an item must
  // equal a whole meaning to be marked.
  const savedMeanings = new Set(saved.map((definition) => compose(parser.parse(definition).plainMeaning)));
  const addable = (itemText: string) => ({ text: itemText, isAdded: savedMeanings.has(itemText) });

  // Filled in by the walk below, so the main group can only be built after it. Just the first
  // match is taken out: with "con mèo" under noun and then slang, the type becomes "noun" and the
  // slang entry stays in its group.
  let mainType = "";
  const groups = translations.map(({ type, translations: pairs = [] }) => {
    const data: ObservableTranslateTranslation[] = [];
    for (const [word, backTranslations = []] of pairs) {
      const translation = compose(word).trim();
      if (translation === text && !mainType) mainType = type;
      else {
        data.push(
          new ObservableTranslateTranslation({ ...addable(translation), word: backTranslations.join(" ") }),
        );
      }
    }
    return new ObservableTranslateTranslations({ type, data });
  });
  const main = new ObservableTranslateTranslations({
    type: mainType,
    data: [new ObservableTranslateTranslation({ ...addable(text), word: originText })],
  });

  // The overall mark is looser than that of the items: the text may stand anywhere in a saved
  // definition. Every string includes "", hence the check for an empty text.
  return new ObservableTranslateFull({
    text,
    originText,
    isCorrect,
    isAdded: text !== "" && saved.some((definition) => compose(definition).includes(text)),
    source: new ObservableTranslateSource({
      _id: source._id ?? "",
      pronunciation: source.pronunciation ?? [],
      pronunciationSound: source.pronunciationSound ?? "",
      definitions: (source.definitions ?? []).map(
        ({ type, definitions = [] }) =>
          new ObservableTranslateDefinitions({
            type,
            data: definitions.map(
              ({ definition, example }) =>
                new ObservableTranslateDefinition({ ...addable(compose(definition)), example }),
            ),
          }),
      ),
      examples: (source.examples ?? []).map(
        (example) => new ObservableTranslateExample(addable(compose(example.text))),
      ),
      synonyms: source.synonyms ?? [],
      originalResult: source.originalResult ?? "",
    }),
    target: { synonyms: [] },
    translations: isEmpty ? [] : [main, ...groups],
  });
}
