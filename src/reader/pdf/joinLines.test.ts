import { joinLines } from "./joinLines";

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
  ["pages without text give none", " \n\n \f", ""],
])("%s", (_, text, joined) => expect(joinLines(text).text).toBe(joined));

test("each page is found in the joined text", () => {
  const { text, pages } = joinLines("We drink water\n\fby the river.\n\f \n\fShe paints.");
  expect(pages.map((start) => text.slice(start))).toEqual([
    "We drink water by the river.\nShe paints.",
    "by the river.\nShe paints.",
    "\nShe paints.",
    "She paints.",
  ]);
});
