/*
 * Checks how an answer is regrouped and marked, on one sample that the first and last tests share.
 * The middle test covers answers that hold nothing.
 */
import { convertToObservableTranslates } from "./convertToObservableTranslates";
import type { FullTranslation } from "./FullTranslation";
import type { ObservableTranslateFull } from "./ObservableTranslateFull";

/**
 * The padded text tests trimming, the verb group comes first so that the main type cannot simply
 * be that of the first group, and the empty example must still yield an item.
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

/**
 * Collects marked items in the order translations, definitions, examples; the mark of the result
 * itself is not among them.
 */
const getMarked = ({ source, translations }: ObservableTranslateFull): string[] =>
  [...translations, ...source.definitions, { data: source.examples }]
    .flatMap(({ data }) => [...data])
    .filter(({ isAdded }) => isAdded)
    .map(({ text }) => text);

test("the main translation leads, with the word class under which the service listed it", () => {
  const { translations, text, isAdded, source } = convertToObservableTranslates(result, "cat");
  expect({ text, isAdded, examples: source.examples.length }).toEqual({
    text: "con mèo",
    isAdded: false,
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

// The word book does hold "cat" here, yet nothing is marked and even `originText` stays empty.
test.each([[undefined], [null], [{}]])("an answer of %j shows as an empty result", (answer) => {
  expect(convertToObservableTranslates(answer, "cat", [{ text: "cat", definitions: ["x"] }]).toRaw()).toEqual(
    {
      text: "",
      originText: "",
      isCorrect: false,
      isAdded: false,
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
    },
  );
});

// "Cat" matches "cat" despite its capital, while "săn" stays unmarked because it is saved under
// "dog". The overall mark stays false, since neither definition of "Cat" contains "con mèo".
test("what the word book holds for the looked-up word is marked, whatever fields it carries", () => {
  const wordsAdded = [
    { text: "dog", definitions: ["săn"] },
    { text: "Cat", definitions: ["[n] mèo\n[note: a pet]", "a small animal"] },
  ];
  const translates = convertToObservableTranslates(result, "cat", wordsAdded);
  expect(getMarked(translates)).toEqual(["mèo", "a small animal"]);
  expect(translates.isAdded).toBe(false);
});
