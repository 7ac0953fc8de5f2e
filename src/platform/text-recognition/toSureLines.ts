import type { RecognizedLine } from "./types";

/** In percent. Letters of a script that the reader doesn't know come out as Latin ones that it is unsure of. */
const SURE = 60;
/** Words that stand so many of their heights apart belong to two columns, as a dish and its price do. */
const APART = 3;
const WORD = "5";

interface Word extends RecognizedLine {
  sureness: number;
}

function readLines(table: string): Word[][] {
  const lines: Word[][] = [];
  let last: Word | undefined;
  for (const row of table.split("\n")) {
    const cells = row.split("\t");
    const text = cells[11]?.trim();
    if (cells[0] !== WORD) last = undefined;
    if (cells[0] !== WORD || !text) continue;
    const [left = 0, top = 0, width = 0, height = 0, sureness = 0] = cells.slice(6, 11).map(Number);
    if (!last || left - last.left - last.width > APART * Math.max(height, last.height)) lines.push([]);
    last = { text, left, top, width, height, sureness };
    lines.at(-1)?.push(last);
  }
  return lines;
}

const countLetters = (words: Word[]) => words.reduce((sum, { text }) => sum + text.length, 0);

const isSure = (words: Word[]) =>
  words.reduce((sum, { text, sureness }) => sum + text.length * sureness, 0) >= SURE * countLetters(words);

function join(words: Word[]): RecognizedLine {
  const left = Math.min(...words.map((word) => word.left));
  const top = Math.min(...words.map((word) => word.top));
  const width = Math.max(...words.map((word) => word.left + word.width)) - left;
  const height = Math.max(...words.map((word) => word.top + word.height)) - top;
  return { text: words.map(({ text }) => text).join(" "), left, top, width, height };
}

/**
 * The lines of the reader's table, in which the row of a line is followed by those of its words. Lines that it
 * guessed are left out, and all of them when it guessed the most.
 */
export function toSureLines(table: string): RecognizedLine[] {
  const lines = readLines(table);
  const sure = lines.filter(isSure);
  return countLetters(sure.flat()) < countLetters(lines.flat()) / 3 ? [] : sure.map(join);
}
