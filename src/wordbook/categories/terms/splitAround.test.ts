/*
 * Brackets stand for matches in the expected pieces, which keep the casing of the text rather than
 * that of the search.
 */
import { splitAround } from "./splitAround";

test.each([
  ["a cat, a Cat", "cat", ["a ", "[cat]", ", a ", "[Cat]"]],
  ["Ăn cơm", "ăn", ["[Ăn]", " cơm"]],
  ["What? (really)", "(really)", ["What? ", "[(really)]"]],
  ["nothing", "", ["nothing"]],
])("%p around %p", (text, wanted, expected) => {
  const pieces = splitAround(text, wanted).map((piece) => (piece.isMatch ? `[${piece.text}]` : piece.text));
  expect(pieces).toEqual(expected);
});
