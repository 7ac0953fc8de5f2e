/*
 * Tests the fields of terms and definitions, from a single bracket to whole texts: reading them,
 * writing them, and bringing two versions of a text together. Most cases are tables of raw text
 * and expected result, run through the two parsers below. The display language and the phrase
 * length are shared state, so a test that changes one sets it again before it ends.
 */
import { set } from "@/core/config/remoteSettings";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { setLanguage } from "@/core/strings/currentLanguage";
import { DefinitionExtraFieldDetails, type DefinitionExtraFieldKey } from "./DefinitionExtraFieldDetails";
import { DefinitionExtraFieldParser, formatMeaning } from "./DefinitionExtraFieldParser";
import { joinMeaning } from "./joinMeaning";
import { addFields, mergeChange } from "./mergeTexts";
import { VocabularyExtraFieldDetails, type VocabularyExtraFieldKey } from "./VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "./VocabularyExtraFieldParser";
import { writeExtraFields } from "./writeExtraFields";

const terms = new VocabularyExtraFieldParser();
const definitions = new DefinitionExtraFieldParser();

/**
 * The parser gives a list for fields that are absent too. Dropping the empty ones lets a table
 * name just the fields that its text holds.
 */
const filled = (fields: Record<string, string[][]>) =>
  Object.fromEntries(Object.entries(fields).filter(([, lists]) => lists.length > 0));

// The columns are the key, the text between the brackets, keepSpacing, isSingleValue and the
// values. Undefined means that the text is not this field. With keepSpacing one space after the
// colon still goes, so "note:  a  b " gives " a  b ". With isSingleValue a bar belongs to the
// value, while without it the same plural is refused.
test.each<[VocabularyExtraFieldKey, string, boolean, boolean, string[] | undefined]>([
  ["gender", "feminine", false, false, ["feminine"]],
  ["gender", "Feminine", false, false, undefined],
  ["gender", "gender: feminine", false, false, undefined],
  ["ipa", "ipa:x", false, false, ["x"]],
  ["ipa", "ipa:   x", false, false, ["x"]],
  ["ipa", "ipa : x", false, false, undefined],
  ["ipa", "ipa: ", false, false, undefined],
  ["plural", "plural: mice|mouse", false, false, undefined],
  ["plural", "plural: mice|mouse", false, true, ["mice|mouse"]],
  ["note", "note:  a  b ", true, false, [" a  b "]],
])("the field %s reads %j", (key, innerText, keepSpacing, isSingleValue, values) => {
  expect(VocabularyExtraFieldDetails.get(key)?.parse(innerText, keepSpacing, isSingleValue)).toEqual(values);
});

test("the picker inserts a field with the caret where its value goes, and names it in the learner's language", () => {
  const female = VocabularyExtraFieldDetails.get("female");
  // "[female: " has nine characters, so a caret at 9 stands just before the closing bracket.
  expect(female?.shortcodes).toEqual([{ value: "[female: ]", cursor: 9 }]);
  setLanguage(DisplayLanguage.ZH);
  expect(VocabularyExtraFieldDetails.get("pinyin")?.name).toBe("拼音");
  setLanguage(DisplayLanguage.EN);
});

// The outer list has one entry for each bracket, the inner one the values in it: two images give
// [["a"], ["b"]]. Brackets that are no known field, like [informal], stay in the term, and so does
// a field that never closes.
test.each<[string, string, string, Record<string, string[][]>]>([
  ["no fields", " | run | ", "run", {}],
  [
    "fields in any place and number",
    "run\n[ipa: rʌn] [image: a]\n\n[image: b]",
    "run",
    { ipa: [["rʌn"]], image: [["a"], ["b"]] },
  ],
  ["fields only", "[feminine]\n[ipa: x]", "", { gender: [["feminine"]], ipa: [["x"]] }],
  ["a gender under its key", "Katze\n[gender: feminine]", "Katze", { gender: [["feminine"]] }],
  ["a bar or brackets in a value", "run\n[note: a|b [c] d]", "run", { note: [["a|b [c] d"]] }],
  [
    "a lone bracket in a value",
    "run\n[ipa: x]\n[note: 1] go]\n[past: r[an]",
    "run",
    { ipa: [["x"]], note: [["1] go"]], past: [["r[an"]] },
  ],
  ["a field not yet filled in", "run\n[ipa: x]\n[note: ]", "run", { ipa: [["x"]] }],
  ["brackets of the learner's own", "run [informal]\n[ipa: x]", "run [informal]", { ipa: [["x"]] }],
  ["a bracket that never closes", "run [ipa: x", "run [ipa: x", {}],
])("a term with %s", (_, text, vocabularyTerm, fields) => {
  const parsed = terms.parse(text);
  expect(parsed.vocabularyTerm).toBe(vocabularyTerm);
  expect(filled(parsed.extraFields)).toEqual(fields);
  // Each known key must be there, in the order of the details, even when the text has no fields:
  // readFieldValues maps over extraFields[key] without a check.
  expect(Object.keys(parsed.extraFields)).toEqual([...VocabularyExtraFieldDetails.keys()]);
});

test("a term is a phrase from the length that the server sets, else from 50", () => {
  // The field adds nine characters that must not count: 49 letters make a text of 58, which is
  // still no phrase.
  const isPhrase = (length: number) => terms.parse(`${"a".repeat(length)}\n[ipa: x]`).isPhrase;
  expect([isPhrase(49), isPhrase(50)]).toEqual([false, true]);
  set("lenToPhrase", 3);
  expect([isPhrase(2), isPhrase(3)]).toEqual([false, true]);
  set("lenToPhrase", 50);
});

// A marked word in a sentence makes the result a phrase and decides which sentence exam takes.
// Beside the plain "A dog." the marked "My [dog] barks" wins, but with two plain sentences exam is
// the example. Lost spaces are put back in exam, while extraFields keeps the value as it was
// written.
test.each<[string, string, Partial<ReturnType<typeof definitions.parse>>, Record<string, string[][]>]>([
  [
    "a word class",
    "[n] [v]a run\n[synonym: jog]",
    { plainMeaning: "a run", isPhrase: false },
    { wordClass: [["n"], ["v"]], synonym: [["jog"]] },
  ],
  ["fields only", "[image: x]", { plainMeaning: "" }, { image: [["x"]] }],
  [
    "a marked example",
    "dog\n[example: I walk [the dog] every day]",
    { isPhrase: true, exam: "I walk [the dog] every day", context: "I walk [the dog] every day" },
    { example: [["I walk [the dog] every day"]] },
  ],
  [
    "several marks, whose spaces were lost",
    "learn\n[example: [Pick]it [up][now], not [later].]",
    { isPhrase: true, exam: "[Pick] it [up] [now], not [later]." },
    { example: [["[Pick]it [up][now], not [later]."]] },
  ],
  [
    "a plain example and a marked context",
    "dog\n[example: A dog.]\n[context: My [dog] barks]",
    { isPhrase: true, exam: "My [dog] barks", context: "My [dog] barks" },
    { example: [["A dog."]], context: [["My [dog] barks"]] },
  ],
  [
    "plain sentences",
    "dog\n[example: A dog.]\n[context: My dog.]",
    { isPhrase: false, exam: "A dog.", context: "My dog." },
    { example: [["A dog."]], context: [["My dog."]] },
  ],
])("a definition with %s", (_, text, expected, fields) => {
  const parsed = definitions.parse(text);
  // Only the properties that a row names are compared here, whereas the fields below must match in
  // full.
  expect(parsed).toMatchObject(expected);
  expect(filled(parsed.extraFields)).toEqual(fields);
});

// Spaces go after the brackets that lead the text, not after [sb] further on. Line breaks shrink
// to one before a bracket with a colon, so [sth] keeps its empty line.
test.each([
  ["  [n] dog  ", "[n]dog"],
  ["dog\n \n  [example: x]", "dog\n[example: x]"],
  [
    "[v] [phr v] to give [sb] a [big] hand\n\n[sth] else",
    "[v][phr v]to give [sb] a [big] hand\n\n[sth] else",
  ],
  ["dog\n[pos: adj]", "dog\n[pos: adj]"],
  ["dog\n[pos: [adj]]\n[pos: [noun]]", "dog\n[pos: adj]\n[pos: noun]"],
])("formatMeaning turns %j into %j", (meaning, expected) => {
  expect(formatMeaning(meaning)).toBe(expected);
  expect(formatMeaning(meaning, true)).toBe(meaning);
});

describe("writing fields", () => {
  const writeMeaning = (text: string, fields: Partial<Record<DefinitionExtraFieldKey, string>>) =>
    writeExtraFields(text, DefinitionExtraFieldDetails, (key) => fields[key]);

  // Fields come out in the order of the details, not of the object: the image precedes the note. A
  // value that already has its bracket, "[n]", gets no second one. Without a plain text, fields
  // that belong behind it are not written.
  test.each<[string, Partial<Record<DefinitionExtraFieldKey, string>>, string]>([
    ["a dog", { note: "b", image: "a", wordClass: "n" }, "[n] a dog\n[image: a]\n[note: b]"],
    [" a dog\n", { wordClass: "[n]", note: "" }, "[n] a dog\n[note: ]"],
    ["", { image: "a" }, ""],
    ["a dog", { image: "https://a.example/a|b" }, "a dog\n[image: https://a.example/a%7Cb]"],
  ])("%j with %j", (text, fields, expected) => expect(writeMeaning(text, fields)).toBe(expected));

  test("what is written can be read again, whatever the value holds", () => {
    // The line break becomes a space, the "]" after 1 and the "[" before d have no partner and go,
    // and the bar turns into a slash. The pair around b stays.
    const text = writeMeaning("dog", { note: "1] a [b] | c\n[d", example: "x" });
    expect(filled(definitions.parse(text).extraFields)).toEqual({
      note: [["1 a [b] / c d"]],
      example: [["x"]],
    });

    const term = writeExtraFields("Katze", VocabularyExtraFieldDetails, (key) =>
      key === "gender" ? "feminine" : undefined,
    );
    expect(terms.parse(term)).toMatchObject({
      vocabularyTerm: "Katze",
      extraFields: { gender: [["feminine"]] },
    });
  });
});

// The columns after the title are base, changed, stored and the result. Lists of equal length
// merge place by place: over the notes a, b the change a, c and the stored d, b give d, c.
// Otherwise a value of the base that either side dropped stays away, and new ones follow the
// change's own.
test.each<[string, string, string, string, string]>([
  [
    "another field and another word",
    "dog\n[ipa: dɔg]",
    "dogs\n[ipa: dɔg]",
    "dog\n[ipa: dɒg]\n[note: a | b]",
    "dogs\n[ipa: dɒg]\n[note: a | b]",
  ],
  ["the same word", "dog", "dogs", "hound", "dogs"],
  [
    "one of two notes",
    "dog\n[note: a]\n[note: b]",
    "dog\n[note: a]\n[note: c]",
    "dog\n[note: d]\n[note: b]",
    "dog\n[note: d]\n[note: c]",
  ],
  ["a note each", "dog", "dog\n[note: own]", "dog\n[note: other]", "dog\n[note: own]\n[note: other]"],
  ["a field that is deleted here", "dog\n[ipa: x]\n[note: a]", "dog\n[note: a]", "dog\n[ipa: x]", "dog"],
])("changes that meet in a text both stay: %s", (_, base, changed, stored, expected) => {
  expect(mergeChange(terms, { base, changed, stored })).toBe(expected);
});

// When opened is undefined, all that was added counts as offered, so a field that has a value gets
// no second one. When it is empty, all counts as the learner's writing and is kept, a new image in
// front. If nothing is fresh, the stored text returns untouched, with its own layout.
test.each<[string, string, string, string | undefined, string]>([
  [
    "gets what it lacks",
    "dog\n[ipa: x]",
    "dog\n[ipa: y]\n[plural: dogs]",
    undefined,
    "dog\n[plural: dogs]\n[ipa: x]",
  ],
  ["stays when it lacks nothing", "dog | [ipa: x]", "dog\n[ipa: y]", undefined, "dog | [ipa: x]"],
  ["keeps one sign for a sound", "dog\n[ipa: x]", "dog\n[pronunciation: /x/]", undefined, "dog\n[ipa: x]"],
  [
    "gets all that was written",
    "dog\n[note: a]\n[image: old]",
    "dog\n[note: b]\n[image: new]",
    "",
    "dog\n[note: a]\n[image: new]\n[note: b]\n[image: old]",
  ],
  [
    "keeps its picture before one that was only offered",
    "dog\n[image: old]",
    "dog\n[image: new]",
    "dog\n[image: new]",
    "dog\n[image: old]",
  ],
])("a word that is added again %s", (_, stored, added, opened, expected) => {
  expect(addFields(terms, { stored, added, opened })).toBe(expected);
});

// Addresses and times pair by their place in the lists, so the same address v must stay twice. In
// the last row the stored page has no time: taking over the time 2 would pair it with p, so
// neither address nor time is added.
test.each([
  ["page", "a\n[sourceUrl: p1]\n[example: 1]", "a\n[sourceUrl: p2]\n[example: 2]", ["p1", "p2"], []],
  [
    "moment of a video",
    "a\n[sourceUrl: v]\n[startTime: 1]\n[context: 1]",
    "a\n[sourceUrl: v]\n[startTime: 2]\n[context: 2]",
    ["v", "v"],
    ["1", "2"],
  ],
  [
    "moment of a video, but the first is a page,",
    "a\n[sourceUrl: p]\n[example: 1]",
    "a\n[sourceUrl: v]\n[startTime: 2]\n[context: 2]",
    ["p"],
    [],
  ],
])("each example of a joined meaning leads to its own %s", (_, stored, added, sources, times) => {
  const { sourceUrl, startTime } = definitions.parse(joinMeaning(stored, added)).extraFields;
  expect([sourceUrl.flat(), startTime.flat()]).toEqual([sources, times]);
});
