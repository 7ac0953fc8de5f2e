/*
 * Tests the pure functions that prepare the content of the dictionary sheet, along with the family
 * tree, word forms and web dictionary addresses. The first two tests share one document and one
 * translation, whose texts overlap on purpose: what is left in the results shows which source goes
 * first.
 */
import type { DictionaryDocument } from "../documents/DictionaryDocument";
import { convertToGrammarData, convertToGrammarData1 } from "../family/convertToGrammarData";
import { growFamilyTree } from "../family/SiblingTree";
import { convertToObservableTranslates } from "../translate/convertToObservableTranslates";
import type { FullTranslation } from "../translation/FullTranslation";
import { fillTemplate } from "../web-dictionary/WebDictionaryScreenDelegate";
import { convertDataDict } from "./convertDataDict";
import { listExamples, removeHtmlTag } from "./listExamples";
import { listThesaurus } from "./listThesaurus";

const entry = (definition: string, ...example: string[]) => ({
  pos: "noun",
  senses: [{ defs: [{ definition, example }] }],
});
/**
 * The two dictionaries differ only in a capital letter, and the example carries a tag and an
 * entity, so they match other texts only after cleaning.
 */
const document: DictionaryDocument = {
  _id: "rain",
  dict: {
    us_dict: [entry("Water that falls", "<b>Rain</b> &amp; wind")],
    uk_dict: [entry("water that falls")],
  },
};
const translation: FullTranslation = {
  text: "mưa",
  source: {
    synonyms: ["rainfall"],
    definitions: [
      { type: "noun", definitions: [{ definition: "Water that falls" }, { definition: "A lot" }] },
    ],
    examples: [{ text: "Rain & wind" }, { text: "It rains." }],
  },
  translations: [{ type: "noun", translations: [["mưa", ["rain"]]] }],
};
const translates = convertToObservableTranslates(translation, "rain");

test("every meaning stands once, under the first dictionary that has it", () => {
  const sections = convertDataDict(document, translates);
  // "Water that falls" comes three times. `us_dict` has it first, so `uk_dict` is left empty and
  // vanishes, and the translator keeps just "A lot".
  expect(sections.map(({ key, data }) => [key, data.map(({ definition }) => definition)])).toEqual([
    ["native", ["mưa"]],
    ["us_dict", ["Water that falls"]],
    ["translator", ["A lot"]],
  ]);
  expect(convertDataDict(null, null)).toEqual([]);
});

test("examples come without markup and once; the translator's synonyms stand in for a missing thesaurus", () => {
  // The dictionary's sentence becomes "Rain & wind" once tags and entities are resolved, and the
  // translator's equal one is then a repeat. The first keeps its word class and meaning.
  expect(listExamples(document, translates)).toEqual([
    { text: "Rain & wind", desc: "noun", def: "Water that falls" },
    { text: "It rains." },
  ]);
  expect(listThesaurus(document, translates)).toEqual([
    { pos: "", synonyms: [{ word: "rainfall" }], antonyms: [] },
  ]);
  const thesaurus = [{ pos: "noun", synonyms: [], antonyms: [{ word: "drought" }] }];
  // An entry with nothing but antonyms is enough to keep the translator's synonyms out.
  expect(listThesaurus({ ...document, thesaurus }, translates)).toEqual(thesaurus);
});

test("a family that leads back to itself still ends", () => {
  // Both groups point back to "rain". The tree leaves out words it already holds, so "rainy" keeps
  // only "raininess", which has no group and ends the branch.
  const groups = {
    rain: [{ word: "rainy" }, { word: "rain" }],
    rainy: [{ word: "rain" }, { word: "raininess" }],
  };
  expect(growFamilyTree({ _id: "rain", members: ["rain"], groups })).toEqual({
    word: "rain",
    children: [{ word: "rainy", children: [{ word: "raininess", children: [] }] }],
  });
  // Without members there is no word to start from, even though the groups are filled.
  expect(growFamilyTree({ _id: "rain", members: [], groups })).toBeNull();
});

test.each([
  ["a noun", { word_pl: "cats", word_past: "" }, ["Plural: cats"], { cats: "Plural" }],
  [
    "a verb with two forms alike",
    { word_pl: "makes", word_past: "made", word_done: "made" },
    ["3rd person singular: makes", "Past: made", "Past participle: made"],
    { makes: "3rd person singular", made: "Past participle" },
  ],
  [
    "a noun that is a verb too",
    { word_pl: "men", word_third: "mans" },
    ["Plural: men", "3rd person singular: mans"],
    { men: "Plural", mans: "3rd person singular" },
  ],
  ["a word without forms", { word_pl: null }, [], {}],
])("the forms of %s are named", (_, forms, rows, labels) => {
  // `word_pl` is read by its company: beside a past form it is the 3rd person singular, as in
  // "makes", and beside `word_third` it is a plural, as in "men". Empty and null forms give no
  // row.
  const found = convertToGrammarData1(forms).flatMap(({ values }) => values);
  expect(found.map(({ type, value }) => `${type}: ${value}`)).toEqual(rows);
  // Labels are kept by form, so "made" has room for one only, and the later past participle
  // replaces the past.
  expect(Object.fromEntries(convertToGrammarData(forms))).toEqual(labels);
});

test("words reach web dictionaries whole, whatever they are made of", () => {
  // "$&" would insert the matched text if the word were used as a plain replacement string. It has
  // to arrive encoded, as does the slash. The second placeholder stays as it is.
  expect(fillTemplate("https://a.example/__LANG__/__WORD__?again=__WORD__", "$& café/1", "vi")).toBe(
    "https://a.example/vi/%24%26%20caf%C3%A9%2F1?again=__WORD__",
  );
});

test("only markup is taken out of a text", () => {
  // "< b" is no tag because a space follows the sign. The line break turns into a space, and the
  // style goes together with its content.
  expect(removeHtmlTag("<p>If a < b,<br/>then <b class='x'>stop</b>.</p><style>p { top: 0 }</style>")).toBe(
    "If a < b, then stop.",
  );
});
