/*
 * Checks typed answers against saved terms, language by language, and the stricter comparison that
 * finds a term saved twice.
 */
import { isSameTerm, isWrittenAnswer } from "./writtenAnswers";

/**
 * The last value says whether the answer counts. For "colo(u)r (n.)" the remark "(n.)" goes as a
 * whole, while "(u)" touches letters and only loses its brackets, which gives "colour". "24/7" is
 * not split, as a digit stands beside the slash.
 */
const pairs: [answer: string, term: string, languageCode: string, counts: boolean][] = [
  ["ICE cream!", "ice-cream", "en", true],
  ["icecream", "ice-cream", "en", true],
  ["apart", "a part", "en", false],
  ["你好", "你好。", "zh", true],
  ["ネコ", "ねこ", "ja", true],

  ["lift", "elevator / lift", "en", true],
  ["elevator", "elevator / lift", "en", true],
  ["elevator / lift", "elevator / lift", "en", true],
  ["turn off", "turn on/off", "en", true],
  ["gelato", "ice cream/gelato", "en", true],
  ["24", "24/7", "en", false],
  ["km", "km/h", "en", false],

  ["give up", "give up (something)", "en", true],
  ["give up something", "give up (something)", "en", true],
  ["give", "give up (something)", "en", false],
  ["colour", "colo(u)r (n.)", "en", true],
  ["橋", "橋（はし）", "ja", true],

  ["look after", "to look after", "en", true],
  ["a sun", "the sun", "en", true],
  ["an elevator", "a lift/an elevator", "en", true],
  ["few", "a few", "en", false],
  ["Hund", "der Hund", "de", false],

  ["cafe", "café", "en", true],
  ["el", "él", "es", false],
  ["hoc", "học", "vi", false],
  ["học".normalize("NFD"), "học", "vi", true],
  ["khoẻ", "khỏe", "vi", true],

  ["color", "colour", "en", true],
  ["to organise a theater", "organize a theatre", "en", true],
  ["travelled", "traveled", "en", true],
  ["cheques", "checks", "en", true],
  ["for", "four", "en", false],
  ["scored", "scoured", "en", false],
];

test.each(pairs)("the answer %j to %j (%s) counts: %s", (answer, term, languageCode, counts) => {
  expect(isWrittenAnswer(answer, term, languageCode)).toBe(counts);
});

test("a capital can make another word", () => {
  // Here capitals are kept, unlike in a written answer, where "ICE cream!" does for "ice-cream".
  expect(isSameTerm("Polish", "polish")).toBe(false);
  // The curly apostrophe and the double blank are evened out before comparing.
  expect(isSameTerm("it’s  fine", "it's fine")).toBe(true);
});
