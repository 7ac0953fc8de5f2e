/*
 * Checks how the tree of a wiki section becomes a dictionary entry, and how an entry becomes the
 * text of a term. Small builders make the nodes, and convert wraps them in a section with a fixed
 * language and category. A table pairs trees with the forms they must give. One converter serves
 * all cases, since it keeps nothing between calls.
 */
import { WordClass } from "@/core/enums/WordClass";
import type { DictionaryEntry } from "@/state/dictionary/ObservableDictionaryEntry";
import { DictionaryEntryConverter } from "./DictionaryEntryConverter";
import { type WiktionaryNode, WiktionaryPageConverter } from "./WiktionaryPageConverter";
import { WiktionaryLanguageResolver } from "./wiktionaryResolvers";

const sense = (meaning: string, ...children: WiktionaryNode[]): WiktionaryNode => ({
  kind: "definition",
  meaning,
  source: "wiki",
  children,
});
/**
 * The category is made from the heading, "Noun" giving "Nouns", so a test can tell which headings
 * were read.
 */
const heading = (wordClass: string, headword = "", ...children: WiktionaryNode[]): WiktionaryNode => ({
  kind: "wordClass",
  wordClass,
  headword,
  children,
  categories: [`${wordClass}s`],
});
const sounds = (pronunciation: string): WiktionaryNode => ({
  kind: "pronunciation",
  pronunciation,
  children: [],
});
const etymology = (text: string): WiktionaryNode => ({
  kind: "etymology",
  etymology: text,
  children: [],
});

const converter = new WiktionaryPageConverter();
const convert = (children: WiktionaryNode[], form?: string) =>
  converter.convertToDictionaryEntry("term", {
    languageName: "Spanish",
    categories: ["Lemmas"],
    children,
    form,
  });

test("every innermost sense becomes a definition that tells the senses around it", () => {
  // It has no list of children on purpose: a node of this kind is not descended into, so the
  // conversion must not throw, and "first" must still count as innermost.
  const example = { kind: "example" };
  const { definitions, categories } = convert([
    heading("Noun", "", sense("first", example), sense("second", sense("a"), sense("b", sense("deep")))),
    heading("Proper noun", "", sense("a town")),
  ]);
  // Each definition is flattened to its meaning followed by its word classes, so "a town" standing
  // alone shows that "Proper noun" gave no class.
  expect(definitions.map(({ meaning, wordClasses }) => [meaning, ...wordClasses])).toEqual([
    ["first", WordClass.NOUN],
    ["second: a", WordClass.NOUN],
    ["second: b: deep", WordClass.NOUN],
    ["a town"],
  ]);
  // The section's category leads, then the headings from last to first, as the converter takes
  // them from a stack.
  expect(categories).toEqual(["Lemmas", "Proper nouns", "Nouns"]);
});

/**
 * The optional fourth member is the section's own text for the form. In the Chinese case it gives
 * "爱" and keeps the "别" in the etymology from being used.
 */
const forms: [string, WiktionaryNode[], Partial<DictionaryEntry>, form?: string][] = [
  [
    "a masculine noun",
    [heading("Noun", "gato m (plural gatos, feminine gata, feminine plural gatas)")],
    { gender: ["masculine"], plural: ["gatos", "(feminine) gatas"], feminine: ["gata"] },
  ],
  [
    "a feminine noun",
    [
      heading(
        "Noun",
        "gata f (plural gatas, masculine gato, masculine plural gatos)",
        sense("female equivalent of actor."),
      ),
    ],
    { gender: ["feminine"], plural: ["gatas", "(masculine) gatos"], masculine: ["gato", "actor"] },
  ],
  [
    "a female counterpart",
    [heading("Noun", "lion (plural lions, female lioness)")],
    { plural: ["lions"], feminine: ["lioness"] },
  ],
  [
    "accents",
    [sounds("(UK) IPA(key): /bɑːθ/\nIPA(key): /bæθ/\nRhymes: -ɑːθ")],
    { ipa: ["(UK) /bɑːθ/", "/bæθ/"] },
  ],
  [
    "Chinese readings",
    [
      sounds("(Pinyin): xíng (xing2), háng\n(Zhuyin): ㄒㄧㄥˊ"),
      etymology("simp. (别) ignored. Simplified from 行."),
    ],
    { pinyin: ["xíng", "háng"], zhuyin: ["ㄒㄧㄥˊ"], simplified: ["爱"], traditional: ["行"] },
    "trad. 愛\nsimp. (爱)",
  ],
  [
    "Japanese",
    [sounds("Kun’yomi\n(Tokyo) みず [mízú] (atamadaka)"), heading("Noun", "水 (hiragana みず, rōmaji mizu)")],
    { reading: ["(Kun’yomi) みず [mízú] (atamadaka)"], hiragana: ["みず"], romaji: ["mizu"] },
  ],
  ["Korean", [sounds("Revised Romanization?\nmul\nMcCune")], { romanization: ["mul"] }],
];

// The first member only names the case, so the destructuring skips it.
test.each(forms)("the forms of %s are found", (...[, children, expected, form]) => {
  // Once the common members are taken out, found holds just the forms, and a form that the case
  // does not expect makes it fail.
  const { vocabularyTerm, definitions, categories, tags, sources, ...found } = convert(children, form);
  expect(found).toEqual(expected);
});

test("a broken tree fails as a whole", () => {
  // The message is that of the IPA extractor because it is the first to walk the tree.
  expect(() => convert([null as unknown as WiktionaryNode])).toThrow("extractIPA 0 error");
  const resolver = new WiktionaryLanguageResolver();
  const section = { languageName: "Spanish", categories: [], children: [heading("Noun", "", sense("x"))] };
  expect(resolver.isValid(section, true)).toBe(true);
  // The misspelt kind matches none of the alternatives, which is enough to make the whole section
  // invalid.
  expect(resolver.isValid({ ...section, children: [{ kind: "etymologie" }] }, true)).toBe(false);
});

test("the forms of an entry stand in the text of its term, in one order", () => {
  const entry: DictionaryEntry = {
    vocabularyTerm: "愛",
    definitions: [],
    categories: [],
    tags: [],
    masculine: ["m"],
    ipa: ["/aɪ/"],
    simplified: ["爱", "愛2"],
    pinyin: ["ài", "ai"],
  };
  // The entry lists its masculine form first, yet the text ends with it: the order comes from the
  // converter's table and not from the keys of the entry.
  const entryConverter = new DictionaryEntryConverter();
  expect(entryConverter.convertDictionaryEntryToPublicVocabulary(entry).vocabularyText.split("\n")).toEqual([
    "愛",
    "[pinyin: ài]",
    "[pinyin: ai]",
    "[simplified: 爱]",
    "[simplified: 愛2]",
    "[ipa: /aɪ/]",
    "[male: m]",
  ]);
  // Only the first simplified form becomes the term. The second one is dropped together with the
  // key.
  const simplified = entryConverter.convertToSimplifiedFirst(entry);
  expect(simplified).toMatchObject({ vocabularyTerm: "爱", traditional: ["愛"] });
  expect(simplified.simplified).toBeUndefined();
  const plain = { ...entry, simplified: [] };
  // Without a simplified form the very same object comes back, not a copy.
  expect(entryConverter.convertToSimplifiedFirst(plain)).toBe(plain);
});
