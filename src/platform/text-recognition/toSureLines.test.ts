/*
 * Checks on small handmade tables how `toSureLines` joins words, splits columns and drops guesses.
 */
import { toSureLines } from "./toSureLines";

const line = (text: string, sureness: number, step = 100) =>
  [
    "4\t1\t1\t1\t1\t0\t10\t20\t300\t40\t-1\t",
    ...text
      .split(" ")
      .map((word, index) => `5\t1\t1\t1\t1\t1\t${10 + index * step}\t20\t90\t40\t${sureness}\t${word}`),
  ].join("\n");

test("a line keeps its place, and one that was guessed is left out", () => {
  // The words reach from 10 to 100 and from 110 to 200, hence the width of 190.
  expect(toSureLines(`${line("Fresh fish", 95)}\n${line("SRRAR BYE", 20)}`)).toEqual([
    { text: "Fresh fish", left: 10, top: 20, width: 190, height: 40 },
  ]);
});

test("words that stand far apart are lines of their own", () => {
  // The gap is 510 - 100 = 410, more than three heights of 40.
  expect(toSureLines(line("Coffee $3", 95, 500))).toMatchObject([
    { text: "Coffee" },
    { text: "$3", left: 510 },
  ]);
});

test("a lucky guess makes no text of a photo in another script", () => {
  // Two sure letters of 19 are less than a third, so even `Oo` is dropped.
  expect(toSureLines(`${line("SRRARBYE, BIEREHS,", 15)}\n${line("Oo", 80)}`)).toEqual([]);
});
