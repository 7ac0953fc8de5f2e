/*
 * Checks where lines and pages are cut, how Arabic is shaped for measuring, and which characters
 * still need a width. The tests share one `FontMetrics`, filled here with widths of 1, so a line's
 * width can mostly be counted in characters.
 */
import { FontMetrics } from "./FontMetrics";
import { layoutPages } from "./layoutPages";
import { shapeArabic } from "./shapeArabic";

const metrics = new FontMetrics();
const getWidth = (code: number) => metrics.getWidth(code);
for (const character of "\u00a0中한😀ฉันเรียภษาไทยกขุ") metrics.set(character, 1);
for (let code = 33; code < 127; code++) metrics.set(String.fromCharCode(code), 1);

const layout = (text: string, width: number, linesPerPage = 100, keepsGaps = false) => {
  const pages = [...layoutPages(text, { width, linesPerPage, keepsGaps, getWidth })];
  const lines = pages.flatMap((page) => page.lines.map(({ start, end }) => text.slice(start, end)));
  return { pages, lines };
};

// In the Chinese case the full stop is the fifth character at width 4 and may not begin a line, so
// the cat before it moves down too. In the case of signs, the fourth character no longer fits but
// belongs to the third, so the cut goes back to 2.
test.each([
  ["words stay whole", "The cat sat", 7, ["The cat ", "sat"]],
  ["a word longer than the line is cut", "abcdefgh ij", 5, ["abcde", "fgh ", "ij"]],
  ["a compound breaks behind its hyphen", "well-known", 6, ["well-", "known"]],
  ["a gap between paragraphs stays", "one\n\ntwo", 9, ["one", "", "two"]],
  [
    "Chinese breaks anywhere, but no line begins with a full stop",
    "我喜欢猫。你呢",
    4,
    ["我喜欢", "猫。你呢"],
  ],
  ["Thai breaks between words", "ฉันเรียนภาษาไทย", 10, ["ฉันเรียน", "ภาษาไทย"]],
  ["a letter keeps its signs, also in a word that is too long", "กุกุกุ", 3, ["กุ", "กุ", "กุ"]],
  ["a tab is as wide as it is drawn", "a\tb\tc", 6, ["a\tb\t", "c"]],
  ["an emoji is never halved", "a😀😀b", 2, ["a😀", "😀b"]],
])("%s", (_, text, width, lines) => expect(layout(text, width).lines).toEqual(lines));

test("the pages of a text hold all of it, and none that is turned begins with a gap", () => {
  const text = "one two three four\n\nfive six\n\n\nseven\n";
  const { pages } = layout(text, 9, 2);
  // The last page drops the second gap before "seven" from its lines, yet its range still starts
  // there, so the ranges join without a hole.
  expect(pages.map(({ start, end }) => text.slice(start, end)).join("")).toBe(text);
  for (const { lines } of pages) expect(text.slice(lines[0]!.start, lines[0]!.end)).not.toBe("");
  expect(layout(text, 9, 2, true).lines).toEqual([
    "one two ",
    "three ",
    "four",
    "",
    "five six",
    "",
    "",
    "seven",
  ]);
});

test("Arabic letters are measured in the shapes that they have in their words", () => {
  // NFKC turns the presentation shapes back into plain letters.
  const shape = (text: string) => shapeArabic(text).normalize("NFKC");
  expect(shapeArabic("كتب")).toBe("\ufedb\ufe98\ufe90");
  expect(shapeArabic("كَتَبَ دار")).toBe("\ufedb\u064e\ufe98\u064e\ufe90\u064e \ufea9\ufe8d\ufead");
  // Lam and alef merge into one shape, and U+034F fills the freed position.
  expect(shapeArabic("سلام")).toBe("\ufeb3\ufefc\u034f\ufee1");
  for (const text of ["یک کتاب گربه", "شيء، ۱۲۳!", "Hello, عالم"]) {
    // `layoutPages` looks up widths in the shaped text by offsets of the original, so both need
    // the same length.
    expect(shapeArabic(text)).toHaveLength(text.length);
    expect(shape(text)).toBe(text);
  }
});

test("only characters whose width is unknown are measured, and alike ones once", () => {
  // 猫 and 狗 were never set: the width of 中 serves for them.
  expect(metrics.findMissing("猫狗 a\r\n😀")).toEqual([]);
  expect(metrics.findMissing("éé猫")).toEqual(["é"]);
});
