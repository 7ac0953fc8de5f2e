/*
 * Pins down what the score forgives, such as spelling, numbers, extra words and missing blanks,
 * and what it doesn't: words left out, replaced or out of order.
 */
import { scoreSpeech } from "./scoreSpeech";

// Partial scores are the share of expected words found in order: "red green" out of three words is
// 66.7, rounded to 67, and one "go" out of two is 50.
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
  ["a sign for a word", "five percent", "5%", 100],
])("%s", (_case, expected, heard, score) => {
  expect(scoreSpeech(expected, heard).score).toBe(score);
});

test("words that sound alike are the same to the ear", () => {
  // The keys are in capitals although the texts are not. Both words share one pronunciation, which
  // makes "see" pass for "sea".
  const pronunciations = { SEA: ["siː"], SEE: ["siː"] };
  expect(scoreSpeech("the sea", "the see", pronunciations).score).toBe(100);
  // Without the map the same pair fails at "sea", so the full score above comes from the sounds
  // alone.
  expect(scoreSpeech("the sea", "the see").words).toMatchObject([
    { value: "the ", isCorrect: true, incorrectNum: 4 },
    { value: "sea", isCorrect: false },
  ]);
});
