/*
 * Lays out small pages with letters 5 wide and 10 high, and compares the lines that `toLines`
 * makes of them. The numbers sit close to the limits in `readColumns` and `findCells`, so a change
 * there can turn a result.
 */
import { toLines } from "./toLines";

/** A page of rows as a file holds them, each piece with its distance from the left edge. */
const read = (rows: [string, number][][]) =>
  toLines(
    rows.flatMap((row, line) =>
      row.map(([str, left], index) => ({
        str,
        dir: "ltr",
        hasEOL: index === row.length - 1,
        height: 10,
        width: str.length * 5,
        transform: [1, 0, 0, 1, left, 700 - line * 12],
      })),
    ),
  ).trim();

/**
 * Four lines are the fewest that `readColumns` takes for a column.
 */
const left = [
  "Section references are to",
  "the Internal Revenue Code",
  "unless otherwise noted,",
  "and to its appendix.",
];
const right = [
  "use a different address",
  "this year. See where to",
  "send them on page nine,",
  "or ask the office.",
];

test("columns that a file holds row by row are read one after the other, between the page's heading and number", () => {
  const heading: [string, number][] = [["A heading that runs across both of the columns", 50]];
  const rows = left.map((text, index): [string, number][] => [
    [text, 50],
    [right[index]!, 200],
  ]);
  // It reaches from 192 to 197, across the column's edge at 200 - 5 = 195, and so is read after
  // both columns.
  const pageNumber: [string, number][] = [["7", 192]];
  expect(read([heading, ...rows, pageNumber])).toBe([heading[0]![0], ...left, ...right, "7"].join("\n"));
});

test("the rows of a table stay together, and so do columns that a file holds as such", () => {
  // These have 30 letters, fewer than the 4 * 16 = 64 that prose needs, so the rows stay whole.
  const names = ["Anna", "Ben from the harbour", "Cat", "Dan"];
  const table = names.map((name, index): [string, number][] => [
    [name, 50],
    [right[index]!, 200],
  ]);
  expect(read(table)).toBe(names.map((name, index) => `${name}\t${right[index]}`).join("\n"));
  // Here each piece has a row to itself, so none begins behind a gap and no edge is found.
  const columns = [...left.map((text) => [text, 50]), ...right.map((text) => [text, 200])] as [
    string,
    number,
  ][];
  expect(read(columns.map((piece) => [piece]))).toBe([...left, ...right].join("\n"));
});

test("the wide gaps of a narrow column with straight edges are no cells", () => {
  // Both gaps are 25, or 2.5 heights: enough for `findCells` to consider, but neither above 6 nor
  // matched by a piece behind a gap in the lines nearby.
  const lines: [string, number][][] = [
    [["the old mill before it", 50]],
    [
      ["the ", 50],
      ["harbour. ", 95],
      ["Nobody", 165],
    ],
    [["remembers who built it", 50]],
  ];
  expect(read(lines)).toBe("the old mill before it\nthe harbour. Nobody\nremembers who built it");
});
