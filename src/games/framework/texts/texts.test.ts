/*
 * Checks how games cut, hide and look up text: drawing marked parts, finding pronunciations,
 * splitting at a word, and asking a term without giving it away. The later tests build on the
 * earlier ones, since clues and questions depend on where `splitByWord` finds the word.
 * `createTerm` makes just enough of a term for them, with examples written inside the meanings as
 * they are stored.
 */
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { splitByWord } from "@/core/text/splitByWord";
import { getPronunFromMap } from "@/exercises/speaking/getPronunFromMap";
import { type GameTerm, getRandomWordHighlightWithRule } from "../fetching/formatGameTerms";
import { askTerm } from "../play/askTerm";
import { getClues } from "./getClues";
import { getSubFormWords } from "./getSubFormWords";

test("only marked parts that fit are drawn", () => {
  const text = "[I] have [forgotten]";
  // The draw is random, so it is repeated 30 times. Brackets count: "[I]" has length 3 and fits,
  // "[forgotten]" has 11.
  expect(new Set(Array.from({ length: 30 }, () => getRandomWordHighlightWithRule(text, 3)))).toEqual(
    new Set(["I"]),
  );
  expect(["I", "forgotten"]).toContain(getRandomWordHighlightWithRule(text));
  expect(getRandomWordHighlightWithRule("nothing marked")).toBe("");
});

test.each([
  ["Ice", "aɪs"],
  ["ice!", "aɪs"],
  ["ice cream", "aɪs kriːm"],
  ["ice-cream", "aɪs-kriːm"],
  ["café", "kæˈfeɪ"],
  ["constructor", "constructor"],
  ["", ""],
])("%s is pronounced %s", (word, pronunciation) => {
  // The keys are capitals without accents, so "café" has to be looked up as CAFE. Of several
  // pronunciations the first is taken. "constructor" must come back unchanged although every plain
  // object inherits a property of that name.
  const map = { ICE: ["aɪs", "other"], CREAM: ["kriːm"], CAFE: ["kæˈfeɪ"] };
  expect(getPronunFromMap(word, map)).toBe(pronunciation);
});

test.each([
  ["I like apples, like you", "Like", ["I ", "*like", " apples, ", "*like", " you"]],
  ["likely", "like", ["likely"]],
  ["C++ (and C)", "c++", ["*C++", " (and C)"]],
  ["我喜欢苹果。", "苹果", ["我喜欢", "*苹果", "。"]],
  ["apple", "", ["apple"]],
])("in '%s' the word '%s' is found where it stands by itself", (text, word, pieces) => {
  // An asterisk marks the pieces that are the word, so one list shows both the cuts and the
  // matches.
  expect(splitByWord(text, word).map((piece) => (piece.isWord ? `*${piece.text}` : piece.text))).toEqual(
    pieces,
  );
});

/**
 * `isPhrase` is false, so sentences are taken from the examples in the meanings and not from
 * `contextPhrase`.
 */
const createTerm = (text: string, ...meanings: string[]) =>
  ({
    vocabularyText: text,
    wordPhrase: text,
    contextPhrase: text,
    isPhrase: false,
    definitions: meanings.map((meaning, index) => ({
      definitionId: `${index}`,
      meaning,
      definitionStatus: DefinitionStatus.ACTIVE,
    })),
  }) as unknown as GameTerm;

test("a term is asked by its meaning, and by sentences that lack it", () => {
  // "No pears" holds "pear" only inside another word, so the second meaning gives no context. The
  // entity in the first example is decoded to "&".
  const term = createTerm("pear", "quả lê\n[example: A pear &amp; a plum]", "x\n[example: No pears]");
  expect(getClues(term)).toEqual({
    meanings: ["quả lê", "x"].map((meaning) => ({ text: meaning, meaning })),
    contexts: [{ text: "A _____ & a plum", meaning: "quả lê" }],
  });
});

test.each([
  ["present", ["hiện tại", "quà, món quà\n[example: He opened his present.]"], "quà, món quà"],
  ["Rose", ["Rose (tên người)\n[example: I'm Rose.]"], "_____ (tên người)"],
  ["taxi", ["taxi\n[example: A taxi, please.]"], ""],
])(
  "a sentence without “%s” comes with what it means there, which doesn't tell it",
  (text, meanings, hint) => {
    // The last meaning is the one with the example. "taxi" means just "taxi", where a blank would
    // say nothing, so no hint is left.
    expect(askTerm(createTerm(text, ...meanings), true, false)).toMatchObject({
      meaning: "",
      hint,
      askedMeaning: meanings.at(-1)?.split("\n")[0],
    });
  },
);

test("a form of a word is shown by a line that holds it as a word, rather than inside another", () => {
  const lines = ["I was running.", "Run!", "They ran out."].map((transcript) => ({ transcript }));
  // "run" passes over "running" in the first line for "Run!". "runn" is no word anywhere and falls
  // back to the line that contains it; "runs" is in none.
  expect(getSubFormWords(lines, ["run", "ran", "runn", "runs"]).map(({ transcript }) => transcript)).toEqual([
    "Run!",
    "They ran out.",
    "I was running.",
    "",
  ]);
});
