import { getPronunFromMap } from "./getPronunFromMap";
import { getRandomWordHighlight } from "./getRandomWordHighlight";
import { getSubFormWords } from "./getSubFormWords";
import { parseTextByBracket } from "./parseTextByBracket";

test("marked parts are told from plain ones, also behind a bracket without a partner", () => {
  expect(parseTextByBracket("I [gave up] on [it]")).toEqual(["I ", "[gave up]", " on ", "[it]"]);
  expect(parseTextByBracket("I [gave up] on [it]", true)).toEqual(["[gave up]", "[it]"]);
  expect(parseTextByBracket("] a [b] [[c]]")).toEqual([" a ", "b", " ", "[c]"]);
  expect(parseTextByBracket("")).toEqual([]);
});

test("only marked parts that fit are drawn", () => {
  const text = "[I] have [forgotten]";
  expect(new Set(Array.from({ length: 30 }, () => getRandomWordHighlight(text, 3)))).toEqual(new Set(["I"]));
  expect(["I", "forgotten"]).toContain(getRandomWordHighlight(text));
  expect(getRandomWordHighlight("nothing marked")).toBe("");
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
  const map = { ICE: ["aɪs", "other"], CREAM: ["kriːm"], CAFE: ["kæˈfeɪ"] };
  expect(getPronunFromMap(word, map)).toBe(pronunciation);
});

test("a form is found as a word before it is found inside one", () => {
  const lines = ["They are running.", "I run, too!"].map((transcript) => ({ transcript }));
  expect(getSubFormWords(lines, ["run", "runn", "ran"])).toEqual([
    { title: "run", transcript: "I run, too!" },
    { title: "runn", transcript: "They are running." },
    { title: "ran", transcript: "" },
  ]);
});
