/*
 * Checks what `toOneSpelling` changes in a text and what it must leave alone.
 */
import { toOneSpelling } from "./toOneSpelling";

// Runs of spaces shrink only between two visible characters, so the indent after a line break
// stays. The joiner stays within a word, but marks at the end of a line go.
test.each([
  ["a no-break space", "ice\u00a0cream", "ice cream"],
  ["other spaces, several at once", "ice \u2009\tcream\u3000", "ice cream"],
  ["decomposed letters", "cafe\u0301", "caf\u00e9"],
  ["what nobody sees", "\ufeff\u200e\u200bin\u00adter\u00adnet\u200f", "internet"],
  ["marks of direction beside spaces", "\u00a0\u200e\u00a0internet\u200f \u200e ", "internet"],
  ["a joiner within a word, which changes it", "می\u200cخواهم", "می\u200cخواهم"],
  ["its case and lines", " Ice\u00a0Cream \n[image: x]", "Ice Cream \n[image: x]"],
  ["the indent of a field", "Fruit\n          [image: x]", "Fruit\n          [image: x]"],
  ["a place held before the fields", " \n[example: x]", " \n[example: x]"],
])("a text with %s is stored in one spelling", (_, pasted, stored) => {
  expect(toOneSpelling(pasted)).toBe(stored);
});
