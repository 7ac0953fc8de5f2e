/*
 * Checks both halves of phrase marking: reading phrases out of the AI's list, and finding them in
 * a text.
 */
import { getTextIdiomsResponse } from "./AiIdiomScreenDelegate";
import { cutAtPhrases } from "./cutAtPhrases";

test("phrases are read however the AI lists them", () => {
  // Mixes numbers, bullets, quotes, an empty line and several kinds of explanation; "give up"
  // comes twice and is expected once.
  const message =
    "1. “give up”: to stop\n - in the nick of time.\n\ngive up (verb)\n• once in a while – now and then\nup-to-date\n‘call it a day.’ = to stop";
  expect(getTextIdiomsResponse(message).idioms).toEqual([
    "give up",
    "in the nick of time",
    "once in a while",
    "up-to-date",
    "call it a day",
  ]);
});

// Brackets in the third column stand for phrase pieces. The cases cover word ends, spacing, case,
// overlap, pattern characters and both apostrophes.
test.each([
  ["We give up in any case.", ["in a", "give up"], "We [give up] in any case."],
  ["Give  up now, give up!", ["give up"], "[Give  up] now, [give up]!"],
  ["once in a while", ["in a", "once in a while"], "[once in a while]"],
  ["What (is) this?", ["(is)", ""], "What [(is)] this?"],
  ["It’s raining cats and dogs.", ["it's raining cats and dogs"], "[It’s raining cats and dogs]."],
  ["Nothing here", [], "Nothing here"],
])("%j with %j", (text, phrases, marked) => {
  const pieces = cutAtPhrases(text, phrases).map((piece) =>
    piece.isPhrase ? `[${piece.text}]` : piece.text,
  );
  expect(pieces.join("")).toBe(marked);
});
