/*
 * Checks that AnswerPool keeps words with a shared meaning out of the wrong answers, and that the
 * letters it adds to a short term blend in.
 */
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { AnswerPool } from "./AnswerPool";

const createTerm = (wordPhrase: string, ...meanings: string[]) =>
  ({
    vocabularyText: wordPhrase,
    wordPhrase,
    definitions: meanings.map((meaning) => ({ meaning, definitionStatus: DefinitionStatus.ACTIVE })),
  }) as unknown as GameTerm;

const begin = createTerm("begin", "bắt đầu");
/**
 * Its second meaning equals that of "begin" but for the capital and the example, so "start" must
 * not be offered there.
 */
const start = createTerm("start", "khởi động", "Bắt đầu\n[example: Start now.]");
const shore = createTerm("shore", "bờ biển");

test("no word that means the same is offered as wrong", () => {
  // Only one of "shore" and "Shore" may appear, and the shuffle decides which, hence the lower
  // case below. "launch" has no meanings that could clash, so it stays.
  const pool = new AnswerPool([begin, start, shore, createTerm("Shore", "bờ hồ"), createTerm("launch")]);
  expect(
    pool
      .mixIn(begin)
      .map((text) => text.toLowerCase())
      .sort(),
  ).toEqual(["begin", "launch", "shore"]);
  expect(new AnswerPool([begin, start]).mixIn(begin)).toEqual(["begin"]);
  // With the name hidden, both meanings read the same, so "Michael" drops out.
  const [anna, michael] = ["Anna", "Michael"].map((name) => createTerm(name, `${name} (tên người)`));
  expect(new AnswerPool([anna!, michael!]).mixIn(anna!)).toEqual(["Anna"]);
});

// "I" gets five capitals to reach six, "transport" already has nine letters and gets none, and "人"
// finds no other letter outside the Latin script.
test.each([
  ["I", /^[A-Z]{6}$/],
  ["begin", /^[a-z]{6}$/],
  ["transport", /^[transpo]{9}$/],
  ["人", /^人$/],
])("%s is built from letters that don't give it away", (text, expected) => {
  const term = createTerm(text);
  const letters = new AnswerPool([term, begin, shore]).mixLetters(term);
  expect(letters.join("")).toMatch(expected);
  expect(letters).toEqual(expect.arrayContaining([...text]));
});
