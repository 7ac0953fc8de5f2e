/*
 * Feeds joinLines small texts in which line breaks, empty lines and form feeds stand as they do in
 * the text of a document. The table compares the joined text, and the last test the offsets of the
 * pages. A line counts as full by comparison with its neighbours, so a change to one line of a
 * sample can alter how the others are joined.
 */
import { joinLines } from "./joinLines";

// In the first sample the widths are 12, 41, 44, 8, 42 and 15, and the one at three quarters is
// 42, so a line is full above 42 × 0.85 = 35.7. “A quiet town” with room for “Anna” makes 12 + 5 =
// 17 and ends a paragraph; the next line with “walks” makes 41 + 6 = 47 and goes on. In the poem
// all five lines begin with a capital, which is more than 70 percent, so none counts as full
// whatever its width.
test.each([
  [
    "lines that the paper ended become paragraphs, also across pages",
    "A quiet town\nAnna lives in a quiet town by the sea and\nwalks along the beach with her old dog every\nmorning.\nIn the afternoon she paints small pictures\nfor the market.",
    "A quiet town\nAnna lives in a quiet town by the sea and walks along the beach with her old dog every morning.\nIn the afternoon she paints small pictures for the market.",
  ],
  [
    "a divided word is whole again",
    "They met the fisher-\nmen at the harbour",
    "They met the fishermen at the harbour",
  ],
  [
    "paragraphs that stand apart stay apart",
    "They meet the fishermen.\n\nShe paints.",
    "They meet the fishermen.\nShe paints.",
  ],
  [
    "a sentence goes on after the foot of a page",
    "Short\nand they\n\nwent home by the sea.",
    "Short and they went home by the sea.",
  ],
  ["Chinese gets no spaces", "今天天气很好，我们去\n公园散步。", "今天天气很好，我们去公园散步。"],
  ["Japanese gets none either", "行動しなけ\nればならない。", "行動しなければならない。"],
  ["nor do letters that stand below each other", "学\n校\nで\n本\nを\n読\nむ", "学校で本を読む"],
  [
    "a long heading, or the dots of a table of contents, don't make the lines of the text short",
    "What you have to know .......................................... 9\n\nThese entities are found by\na Named Entity tagger. It\nknows people and places.\n(NE) tags are then put into\nthe text, one for each word\nthat belongs to a name.",
    "What you have to know .......................................... 9\nThese entities are found by a Named Entity tagger. It knows people and places. (NE) tags are then put into the text, one for each word that belongs to a name.",
  ],
  [
    "the lines of a poem stay",
    "The river goes and nobody can tell\nWhere all its water goes at night\nIt takes the boats and takes the bell\nAnd takes the evening's quiet light\nOr so they say, who know it well",
    "The river goes and nobody can tell\nWhere all its water goes at night\nIt takes the boats and takes the bell\nAnd takes the evening's quiet light\nOr so they say, who know it well",
  ],
  [
    "so do the rows of a table, and a list of words",
    "cat\tcon mèo\ndog\tcon chó\napple\nbanana\npear\nto go home\nlemon\nplum",
    "cat\tcon mèo\ndog\tcon chó\napple\nbanana\npear\nto go home\nlemon\nplum",
  ],
  [
    "what stands around the text of each page parts no sentence, and a title stays once",
    "The River\n\nAnna lives in a quiet town by the sea and\nwalks along the beach with her\n\nPage 1 of 3\fThe River\n\nold dog every morning. Then she\npaints small pictures and sells them at the\n\nPage 2 of 3\fThe River\n\nmarket.\nUnit 2\n\nPage 3 of 3",
    "The River\nAnna lives in a quiet town by the sea and walks along the beach with her old dog every morning. Then she paints small pictures and sells them at the market.\nUnit 2",
  ],
  ["pages without text give none", " \n\n \f", ""],
])("%s", (_, text, joined) => expect(joinLines(text).text).toBe(joined));

// The offsets are 0, 15, 28 and 29. The second page starts behind the space that joins it to the
// first, and the last one behind the line break. The third has no text and gets the length reached
// so far, so its offset points at that break.
test("each page is found in the joined text", () => {
  const { text, pages } = joinLines("We drink water\n\fby the river.\n\f \n\fShe paints.");
  expect(pages.map((start) => text.slice(start))).toEqual([
    "We drink water by the river.\nShe paints.",
    "by the river.\nShe paints.",
    "\nShe paints.",
    "She paints.",
  ]);
});
