/*
 * Builds pieces by hand, as the PDF library would give them, and checks the text that `toPageText`
 * joins from them. Two tests also cut that text by the returned ranges, which must lead from each
 * piece back to its own letters.
 */
import { toPageText } from "./toPageText";

/**
 * `top` counts downwards, but heights on a PDF page grow upwards, hence the minus.
 */
const line = (str: string, top: number, height = 10) => ({
  str,
  dir: "ltr",
  hasEOL: true,
  height,
  width: 0,
  transform: [1, 0, 0, 1, 0, -top],
});

test.each([
  ["lines are one sentence", [line("We drink", 0), line("water.", 12)], "We drink water."],
  ["a heading stands alone", [line("Rivers", 0, 16), line("We drink.", 16)], "Rivers\nWe drink."],
  ["so does a paragraph", [line("One", 0), line("", 0), line("Two", 30)], "One\nTwo"],
  ["Chinese gets no spaces", [line("我们去", 0), line("公园", 12)], "我们去公园"],
  ["nor does Thai", [line("ห้อง", 0), line("น้ำ", 12)], "ห้องน้ำ"],
])("%s", (_, pieces, text) => expect(toPageText(pieces).text).toBe(text));

test("each cell of a table stands alone", () => {
  // Between cells lie 80 - 20 = 60, or 6 heights. That is not more than the `WIDE_GAP` of
  // `findCells`, so they count as cells because the other row has one at the same edge.
  const row = (cells: string[], top: number) =>
    cells.map((str, index) => ({
      ...line(str, top),
      hasEOL: index === cells.length - 1,
      width: 20,
      transform: [1, 0, 0, 1, index * 80, -top],
    }));
  const { text } = toPageText([...row(["cat", "con mèo"], 0), ...row(["dog", "con chó"], 12)]);
  expect(text).toBe("cat\ncon mèo\ndog\ncon chó");
});

test("a divided word is whole again, and both of its halves are found in it", () => {
  const { text, ranges } = toPageText([line("the fisher-", 0), line("men", 12)]);
  expect(text).toBe("the fishermen");
  // The first range ends at 10, before the place of the dropped hyphen, and the second begins
  // there.
  expect(ranges.map(({ start, end }) => text.slice(start, end))).toEqual(["the fisher", "men"]);
});

test("an Arabic line is read from its right end, and the numbers and names in it from their left", () => {
  // As browsers write them: letter by letter, in the forms that join.
  const written = [..."ﺔﻨﺳ"].map((str) => [str, "rtl"]);
  const pieces = [
    [".", "ltr"],
    ...written,
    [" ", "ltr"],
    ["25", "ltr"],
    [" ", "ltr"],
    ["May", "ltr"],
    [" ", "ltr"],
    ["ﻻ", "rtl"],
  ];
  const { text, ranges } = toPageText([
    ...pieces.map(([str = "", dir = ""], index) => ({
      ...line(str, 0),
      dir,
      hasEOL: false,
      transform: [1, 0, 0, 1, index * 10, 0],
    })),
    line("", 12),
  ]);
  expect(text).toBe("لا 25 May سنة.");
  // Ranges keep the order of the input, where the word's letters stand at 1 to 3 from its left
  // end, so they come out backwards.
  expect(ranges.slice(1, 4).map(({ start, end }) => text.slice(start, end))).toEqual([..."ةنس"]);
});
