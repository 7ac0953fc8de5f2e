/*
 * Checks how an answer of the translation service is turned into the observable result: which
 * meaning leads, how doubles are removed, and what an empty answer gives.
 */
import type { FullTranslation } from "../translation/FullTranslation";
import { convertToObservableTranslates } from "./convertToObservableTranslates";

/**
 * Holds the edge cases on purpose: spaces around the main text, an example without text, a meaning
 * without words to translate back, and "con mèo" under two word classes.
 */
const result: FullTranslation = {
  text: " con mèo ",
  source: {
    pronunciation: ["kæt"],
    definitions: [{ type: "noun", definitions: [{ definition: "a small animal", example: "the cat sat" }] }],
    examples: [{ text: "a black cat" }, {}],
  },
  translations: [
    { type: "verb", translations: [["săn", ["hunt", "chase"]]] },
    { type: "noun", translations: [["con mèo", ["cat"]], ["mèo"]] },
    { type: "slang", translations: [["con mèo", ["kitty"]]] },
  ],
};

// "con mèo" is trimmed, found first under the noun, and moved to the front. The noun group keeps
// only "mèo", while the slang group keeps its own "con mèo".
test("the main translation leads, with the word class under which the service listed it", () => {
  const { translations, text, source } = convertToObservableTranslates(result, "cat");
  expect({ text, examples: source.examples.length }).toEqual({
    text: "con mèo",
    examples: 2,
  });
  expect(
    translations.map(({ type, data }) => [type, ...data.map((item) => `${item.text} (${item.word})`)]),
  ).toEqual([
    ["noun", "con mèo (cat)"],
    ["verb", "săn (hunt chase)"],
    ["noun", "mèo ()"],
    ["slang", "con mèo (kitty)"],
  ]);
});

// "Săn" matches "săn" despite the capital, and the entry's spelling wins. The verb group stays in
// the list, though its only meaning has moved to the front.
test("the first word of a sentence has its translation once, as the dictionary spells it", () => {
  const { text, translations } = convertToObservableTranslates({ ...result, text: "Săn" }, "Hunt");
  expect(text).toBe("săn");
  expect(translations.slice(0, 2).map(({ type, data }) => [type, data.length])).toEqual([
    ["verb", 1],
    ["verb", 0],
  ]);
});

// The text asked for is not kept either: `originText` is empty although "cat" was passed.
test.each([[undefined], [null], [{}]])("an answer of %j shows as an empty result", (answer) => {
  expect(convertToObservableTranslates(answer, "cat").toRaw()).toEqual({
    text: "",
    originText: "",
    isCorrect: false,
    source: {
      _id: "",
      pronunciation: [],
      pronunciationSound: "",
      definitions: [],
      examples: [],
      synonyms: [],
      originalResult: "",
    },
    target: { synonyms: [] },
    translations: [],
    phrases: [],
  });
});
