import { compareTextWriting } from "./compareTextWriting";
import { cutWords } from "./cutWords";
import { findWordPosition } from "./findWordPosition";
import { formatSpecialCharacter } from "./formatSpecialCharacter";
import { limitContextWords } from "./limitContextWords";
import { splitTextInSentence } from "./splitTextInSentence";

test.each([
  ["I don't know well-known words.", ["I", "don't", "know", "well-known", "words"]],
  ["Tôi là học sinh.", ["Tôi", "là", "học", "sinh"]],
  ["Tôi là học sinh.".normalize("NFD"), ["Tôi", "là", "học", "sinh"].map((word) => word.normalize("NFD"))],
  ["他们正在讨论明天的会议。", ["他们", "正在", "讨论", "明天", "的", "会议"]],
  ["我love你", ["我", "love", "你"]],
  ["ฉันเรียนภาษาไทย", ["ฉัน", "เรียน", "ภาษาไทย"]],
])("the words of %j are cut where they stand", (text, words) => {
  const cut = cutWords(text);
  expect(cut.map(({ word }) => word)).toEqual(words);
  for (const { word, index } of cut) expect(text.startsWith(word, index)).toBe(true);
});

test.each([
  ["the party of art", "art", 13],
  ["a concat catalogue", "cat", 9],
  ["Tell us about US", "US", 14],
  ["İİ a Dog", "dog", 5],
  ["price (approx.) 5", "(approx.)", 6],
  ["it's", "it’s", 0],
  ["dog", "cat", -1],
])("in %j the word %j stands at %i", (text, word, position) => {
  expect(findWordPosition(text, word)).toBe(position);
});

test.each<[string, string, boolean, ReturnType<typeof splitTextInSentence>]>([
  ["dog bites man", "dog", false, { word: "dog", firstExam: " ", lastExam: " bites man" }],
  ["A Dog bites", "dog", true, { word: "dog", firstExam: "A ", lastExam: " bites" }],
  ["I see a dog.", "dog", false, { word: "dog", firstExam: "I see a ", lastExam: "." }],
  ["It’s a dog", "it's", false, { word: "it's", firstExam: "", lastExam: " a dog" }],
  ["他们去图书馆", "图书馆", false, { word: "图书馆", firstExam: "他们去", lastExam: "" }],
  ["a dog", "cat", true, { word: "", firstExam: "", lastExam: "a dog" }],
])("%j is split around %j", (sentence, word, isLoose, expected) => {
  expect(splitTextInSentence(sentence, word, false, isLoose)).toEqual(expected);
});

test.each([
  [["a", "b", "c", "d"], ["e", "f", "g", "h"], 5, ["b", "c", "d"], ["e", "f"], "a", "g h"],
  [["a", "b", "c", "d"], ["", "e"], 4, ["b", "c", "d"], ["e"], "a", ""],
  [["a"], ["e", "f", "g", "h"], 4, ["a"], ["e", "f", "g"], "", "h"],
])("%j and %j keep at most %i words", (before, after, limit, ...expected) => {
  expect(Object.values(limitContextWords(before, after, limit))).toEqual(expected);
});

test("typographic quotes become plain ones on one line", () => {
  expect(formatSpecialCharacter("\n“It’s”\nA ", true)).toBe(`"it's" a`);
});

test.each([
  ["ICE cream!", "ice-cream", "en", true],
  ["icecream", "ice-cream", "en", true],
  ["apart", "a part", "en", false],
  ["học".normalize("NFD"), "học", "vi", true],
  ["hoc", "học", "vi", false],
  ["你好", "你好。", "zh", true],
  ["ネコ", "ねこ", "ja", true],
])("the answer %j to %j (%s) counts: %s", (answer, expected, languageCode, counts) => {
  expect(compareTextWriting(answer, expected, languageCode)).toBe(counts);
});
