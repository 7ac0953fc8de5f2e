/*
 * Checks a small table of sentences in three ways: texts that differ from its rows in form or are
 * joined from them are found, texts with an unknown part are not, and very long input is still
 * answered quickly.
 */
import { SentenceTable } from "./SentenceTable";

function createTable() {
  const table = new SentenceTable();
  const rows = {
    "How are you?": "你好吗？",
    "I'm fine, thank you.": "我很好，谢谢。",
    "Mr. Brown has 3.5 dollars.": "布朗先生有3.5美元。",
    "What does “to go” mean?": "“to go”是什么意思？",
    "Bạn khỏe không?": "你好吗？",
    "The first text": "第一条短信",
  };
  for (const [text, translation] of Object.entries(rows)) table.add(text, translation);
  return table;
}

test.each([
  ["capitals and signs", "how are you", "你好吗？"],
  ["contractions and other apostrophes", "“I am fine, thank you!”", "我很好，谢谢！"],
  ["several sentences", "I’m fine,  thank you. How are you?", "我很好，谢谢。你好吗？"],
  ["full stops within a sentence", "How are you? Mr. Brown has 3.5 dollars.", "你好吗？布朗先生有3.5美元。"],
  [
    "a line that breaks a sentence, and one that ends it",
    "The first text\n\nHow are\nyou?",
    "第一条短信\n\n你好吗？",
  ],
  ["numbers and rules between the lines", "---\n1. How are you?", "---\n1. 你好吗？"],
  ["names in the place of quotations", "What does LONDON mean?", "LONDON是什么意思？"],
  ["either place of a Vietnamese tone", "Bạn khoẻ không", "你好吗？"],
])("a text is found with %s", (_, text, translation) => {
  expect(createTable().translate(text)).toBe(translation);
});

// The point inside "3.5" is part of the key, so "35" does not match it. "1." and "?!" hold no
// letter: they may stand between sentences, but alone they are no translation.
test.each(["How are you? Where is Zorblax?", "Mr. Brown has 35 dollars.", "1.", "", "?!"])(
  "%j has no translation, as a part of it has none",
  (text) => {
    expect(createTable().translate(text)).toBeUndefined();
  },
);

// Patterns that backtrack over long repetitions would run into the time limit here. The final "x"
// is in no row, so the result has to be undefined.
test.each(["a ", " ", "a. ", "\n", "3 "])("a text full of %j holds nobody up", (unit) => {
  expect(createTable().translate(`How are you? ${unit.repeat(200_000)}x`)).toBeUndefined();
});
