/*
 * Turns the translator's answer into the object that a look-up shows. The answer's text is matched
 * against the words listed in the groups. The match gives the shown spelling and the meaning of a
 * leading group, and is taken out of its own group so that it does not appear twice there. A
 * missing or empty answer still gives a complete object, with empty texts and no groups.
 */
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

/**
 * A missing text becomes an empty one. NFC makes an accented letter equal to the same letter with
 * a separate accent mark, which the comparisons below rely on.
 */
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
  const { source = {}, translations = [], phrases = [], isCorrect = false, ...rest } = result ?? {};
  const originText = isEmpty ? "" : compose(searchText);
  const answer = compose(rest.text).trim();
  // The first word of a sentence is answered with a capital, and listed without.
  const listed = translations.flatMap((group) =>
    (group.translations ?? []).map(([word]) => ({ group, word: compose(word).trim() })),
  );
  // An exact match wins over one that differs in capitals. For the answer "Đi" and the listed "đi"
  // the second search succeeds, and "đi" is shown.
  const found =
    listed.find(({ word }) => word === answer) ??
    listed.find(({ word }) => word.toLowerCase() === answer.toLowerCase());
  const text = found?.word ?? answer;

  const groups = translations.map((group) => {
    const { translations: pairs = [], ...meaning } = group;
    // The found word is dropped from its own group only, which is compared by identity: the same
    // word in another group stays. A group left without words is kept, with empty data.
    const data = pairs
      .map(
        ([word, backTranslations = []]) =>
          new ObservableTranslateTranslation({
            text: compose(word).trim(),
            word: backTranslations.join(" "),
          }),
      )
      .filter((translation) => translation.text !== text || group !== found?.group);
    return new ObservableTranslateTranslations({ ...meaning, data });
  });
  // Without a match the main group has an empty type and holds just the answer.
  const { translations: _, ...meaning } = found?.group ?? { type: "" };
  const main = new ObservableTranslateTranslations({
    ...meaning,
    data: [new ObservableTranslateTranslation({ text, word: originText })],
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
    phrases,
  });
}
