import type { FullTranslation } from "../translation/FullTranslation";
import {
  ObservableTranslateDefinition,
  ObservableTranslateDefinitions,
  ObservableTranslateExample,
  ObservableTranslateFull,
  ObservableTranslateSource,
  ObservableTranslateTranslation,
  ObservableTranslateTranslations,
} from "./ObservableTranslateFull";

const compose = (text = "") => text.normalize("NFC");

/**
 * The translation of `searchText` as the look-ups show it, the main translation in a group of its own before the
 * others.
 */
export function convertToObservableTranslates(
  result: FullTranslation | null | undefined,
  searchText = "",
): ObservableTranslateFull {
  const isEmpty = !result || Object.keys(result).length === 0;
  const { source = {}, translations = [], isCorrect = false, ...rest } = result ?? {};
  const originText = isEmpty ? "" : compose(searchText);
  const answer = compose(rest.text).trim();
  // The first word of a sentence is answered with a capital, and listed without.
  const listed = translations.flatMap((group) =>
    (group.translations ?? []).map(([word], place) => ({
      group,
      word: compose(word).trim(),
      definition: place === 0 ? group.definition : undefined,
    })),
  );
  const found =
    listed.find(({ word }) => word === answer) ??
    listed.find(({ word }) => word.toLowerCase() === answer.toLowerCase());
  const text = found?.word ?? answer;

  const groups = translations.map((group) => {
    const { type, headWord, translations: pairs = [] } = group;
    const data: ObservableTranslateTranslation[] = [];
    for (const [place, [word, backTranslations = []]] of pairs.entries()) {
      const translation = compose(word).trim();
      if (translation !== text || group !== found?.group) {
        data.push(
          new ObservableTranslateTranslation({
            text: translation,
            word: backTranslations.join(" "),
            definition: place === 0 ? group.definition : undefined,
          }),
        );
      }
    }
    return new ObservableTranslateTranslations({ type, headWord, data });
  });
  const main = new ObservableTranslateTranslations({
    type: found?.group.type ?? "",
    headWord: found?.group.headWord,
    data: [new ObservableTranslateTranslation({ text, word: originText, definition: found?.definition })],
  });

  return new ObservableTranslateFull({
    text,
    originText,
    isCorrect,
    source: new ObservableTranslateSource({
      _id: source._id ?? "",
      pronunciation: source.pronunciation ?? [],
      pronunciationSound: source.pronunciationSound ?? "",
      definitions: (source.definitions ?? []).map(
        ({ type, headWord, definitions = [] }) =>
          new ObservableTranslateDefinitions({
            type,
            headWord,
            data: definitions.map(
              ({ definition, example }) =>
                new ObservableTranslateDefinition({ text: compose(definition), example }),
            ),
          }),
      ),
      examples: (source.examples ?? []).map(
        (example) => new ObservableTranslateExample({ text: compose(example.text) }),
      ),
      synonyms: source.synonyms ?? [],
      originalResult: source.originalResult ?? "",
    }),
    target: { synonyms: [] },
    translations: isEmpty ? [] : [main, ...groups],
  });
}
