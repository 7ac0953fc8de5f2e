/** Unicode has a character for each shape of an Arabic letter: alone, at the end of a word, at its beginning, within it. */
const shapes = new Map<string, string[]>();
/** What makes a font draw that shape of the ordinary letter: no font needs to have the characters themselves. */
const drawings = new Map<string, string>();

const JOINER = "\u200d";
const WORD_END = "\u200c";
/** Stands for a letter that was drawn with the one before. */
export const NO_WIDTH = "\u034f";

function addShapes(first: number, last: number) {
  for (let code = first; code <= last; code++) {
    const shape = String.fromCharCode(code);
    const letter = shape.normalize("NFKC");
    if (letter === shape || /[\s\p{M}]/u.test(letter)) continue;
    const known = shapes.get(letter) ?? [];
    const [before, behind] = [known.length % 2 === 1 ? JOINER : "", known.length > 1 ? JOINER : ""];
    drawings.set(shape, before + letter + behind + WORD_END);
    shapes.set(letter, [...known, shape]);
  }
}
addShapes(0xfe80, 0xfefc);
addShapes(0xfb50, 0xfbff);

const WORD = /[\u0600-\u06ff]+/g;
const MARK = /\p{M}/u;

function shapeWord(word: string): string {
  let shaped = "";
  let isJoined = false;
  let isTaken = false;
  for (let index = 0; index < word.length; index++) {
    const letter = word[index]!;
    if (MARK.test(letter)) {
      shaped += letter;
      continue;
    }
    if (isTaken) {
      shaped += NO_WIDTH;
      isTaken = false;
      continue;
    }
    let behind = index + 1;
    while (behind < word.length && MARK.test(word[behind]!)) behind++;
    const next = word[behind] ?? "";
    // Lam and alef become one letter.
    const both = shapes.get(letter + next);
    const own = both ?? shapes.get(letter) ?? [letter];
    const joinsNext = !both && own.length > 2 && (shapes.get(next)?.length ?? 0) > 1;
    shaped += own[(isJoined ? 1 : 0) + (joinsNext ? 2 : 0)] ?? own[0];
    isJoined = joinsNext;
    isTaken = both !== undefined;
  }
  return shaped;
}

/** The same text, in which each Arabic letter is the character of its shape: how wide it is depends on that. */
export function shapeArabic(text: string): string {
  // A book has few different words.
  const known = new Map<string, string>();
  return text.replace(WORD, (word) => {
    const shaped = known.get(word) ?? shapeWord(word);
    known.set(word, shaped);
    return shaped;
  });
}

/** What has to be drawn to measure a character of such a text. */
export const getDrawing = (character: string): string => drawings.get(character) ?? character;
