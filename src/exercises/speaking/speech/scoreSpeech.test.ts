/*
 * Checks how spoken answers are scored, from single letters and words up to the title that the
 * learner reads. Most tests are tables, whose rows give the input and the expected result. The
 * mode for comparing letters is a shared setting: a test that changes it sets "type1" again as its
 * last step, which is also what the comparison takes when nothing is set.
 */
import { set } from "@/core/config/remoteSettings";
import { PronunciationErrorType } from "@/platform/speech-service";
import { countMatchingCharacters } from "./compareSpeech";
import { matchingResult } from "./SpeakingScoreRating";
import { convertNumberToStr, scoreAssessment, scoreSpeech } from "./scoreSpeech";
import { standardWordToArr } from "./transcript";

// Words are paired in order: of "blue red green" only "red" and "green" fit "red green blue", so 2
// of 3 gives 67. A hyphen parts two words, so "a well-known song" has four, and three of them earn
// 75.
test.each([
  ["an exact answer", "Nice to meet you.", "nice to meet you", 100],
  ["a word left out", "good morning", "good", 50],
  ["a word in the wrong place", "red green blue", "blue red green", 67],
  ["each word said once", "go go", "go", 50],
  ["another word", "cat", "house", 0],
  ["silence", "cat", "", 0],
  ["more words than wanted", "apple", "um an apple", 100],
  ["words written together", "ice cream", "icecream", 100],
  ["a language without blanks", "你好吗？", "你好吗", 100],
  ["a number as a word", "I have 10 cats", "I have ten cats", 100],
  ["a word as a number", "ten cats", "10 cats", 100],
  ["another spelling", "Okay, Mr. Smith", "OK mister Smith", 100],
  ["British English", "a gray theater", "a grey theatre", 100],
  ["half of a word with a hyphen", "a well-known song", "a well song", 75],
  ["a sign for a word", "five percent", "5%", 100],
])("%s", (_case, expected, heard, score) => {
  expect(scoreSpeech(expected, heard).score).toBe(score);
});

// "angel" and "angle" share the run "ang": 2 * 3 / 10 gives 60. Paired wherever they stand, all
// five letters match.
test.each([
  ["type1", 60],
  ["type2", 100],
])("the server chooses how strictly letters are compared: %s", (mode, score) => {
  set("compareSpeakType1", mode);
  expect(scoreSpeech("angel", "angle").score).toBe(score);
  set("compareSpeakType1", "type1");
});

test("words that sound alike are the same to the ear", () => {
  const pronunciations = { SEA: ["siː"], SEE: ["siː"] };
  expect(scoreSpeech("the sea", "the see", pronunciations).score).toBe(100);
  // Without the map "sea" earns only its likeness to "see", 2 * 2 / 6. The 4 counts the blank in
  // "the ".
  expect(scoreSpeech("the sea", "the see").words).toMatchObject([
    { value: "the ", isCorrect: true, incorrectNum: 4 },
    { value: "sea", isCorrect: false },
  ]);
});

// Each entry reads word:accuracy, and a third part marks it as inserted. The inserted "am" earns
// 0, so 90, 0 and 70 average 53. The first "morning" comes before "good", so its 10 is passed
// over.
test.each([
  ["an inserted word is dropped", "I am here", "I:90 am:80:inserted here:70", [0.9, 0, 0.7], 53],
  ["a word said twice counts twice", "go go", "go:100 go:100", [1, 1], 100],
  ["a false start is passed over", "Good morning!", "morning:10 good:80 morning:60", [0.8, 0.6], 70],
  ["other words earn nothing", "cat", "house:100", [0], 0],
])("in an assessment %s", (_case, expected, said, points, score) => {
  const Words = said.split(" ").map((entry) => {
    const [Word = "", accuracy, isInserted] = entry.split(":");
    const ErrorType = PronunciationErrorType[isInserted ? "INSERTION" : "NONE"];
    return { Word, PronunciationAssessment: { AccuracyScore: Number(accuracy), ErrorType } };
  });
  const result = scoreAssessment(expected, { Words });
  expect([result.words.map(({ point }) => point), result.score]).toEqual([points, score]);
});

// The limits are 59.5 and 84.5, so 59 fails while 60 and 85 each reach the next level.
test("title and pass agree on where a try is good enough", () => {
  expect(scoreSpeech("a b c d", "a b")).toMatchObject({ score: 50, gameTitle: "Not quite!" });
  expect(scoreSpeech("a b c d e", "a b c").gameTitle).toBe("Good job!");
  expect([59, 60, 85].map(matchingResult)).toEqual([
    { retry: 2, pass: false },
    { retry: 1, pass: true },
    { retry: 0, pass: true },
  ]);
});

test.each([
  ["(yes)", ["(", "yes", ")"]],
  ["yes,", ["yes", ","]],
  ["“yes", ["“", "yes"]],
  ["U.S.", ["U.S.", ""]],
])("the marks around %s are not part of the word", (token, pieces) => {
  expect(standardWordToArr(token, "yes").map(({ word }) => word)).toEqual(pieces);
});

// The run " dog" counts its blank, hence 4. In "aab" the second "a" finds no partner left. "both"
// takes the smaller of run 2 and pairs 3.
test.each([
  ["type1", "the dog", "a dog", 4],
  ["type2", "aab", "ab", 2],
  ["both", "abc", "cab", 2],
])("characters that match by %s", (mode, first, second, expected) => {
  set("compareSpeakType1", mode);
  expect(countMatchingCharacters(first, second)).toBe(expected);
  set("compareSpeakType1", "type1");
});

// Only the 7 of "007" is spelled, and thirty ones stay digits because they exceed the safe
// integers.
test.each([
  ["I am 21.", "I am twenty-one."],
  ["12 of 2", "twelve of two"],
  ["1000115 and 0", "one million one hundred fifteen and zero"],
  ["agent 007", "agent 00seven"],
  ["no digits", "no digits"],
  ["1".repeat(30), "1".repeat(30)],
])("%j is spoken %j", (text, spoken) => {
  expect(convertNumberToStr(text)).toBe(spoken);
});
