/*
 * Pins down how HTML becomes blocks, by drawing each block as one short string and comparing the
 * list with the expected one. The cases cover styles, breaks, nested lists, pictures, unseen tags,
 * plain text with angle signs, and a tag that is never closed.
 */
import { parseRichText } from "./parseRichText";

/** A line for each block, with *bold*, /italic/ and _underlined_ runs. */
const outline = (html: string) =>
  parseRichText(html).map((block) => {
    if (!("runs" in block)) return `[${block.image}]`;
    const runs = block.runs.map(({ text, isBold, isItalic, isUnderlined }) => {
      const signs = `${isBold ? "*" : ""}${isItalic ? "/" : ""}${isUnderlined ? "_" : ""}`;
      return signs + text + signs;
    });
    // Entry "a" at depth 2 with marker "1." gives ">>1.a".
    return `${">".repeat(block.depth)}${block.marker ?? ""}${runs.join("")}`;
  });

test.each<[string, string[]]>([
  ["What does <u>pack</u> mean &amp; why?", ["What does _pack_ mean & why?"]],
  ["<b>Bold <i>both</i></b> line<br>\n Second", ["*Bold **/both*/ line\nSecond"]],
  [
    "So:<ul><li>one<li>two<ol><li>a</li><li>b</li></ol></ul>End",
    ["So:", ">•one", ">•two", ">>1.a", ">>2.b", "End"],
  ],
  ['<p>See</p>\n<p><img src="a.png"> this </p>', ["See", "[a.png]", "this"]],
  ['<script>alert("<b>x</b>")</script><style>p{}</style><a onclick="x()">safe</a>', ["safe"]],
  ["3 < 4 & 5 > 2\nis true", ["3 < 4 & 5 > 2\nis true"]],
  ["never <b>closed</i>", ["never *closed*"]],
])("%j is drawn as %j", (html, lines) => {
  expect(outline(html)).toEqual(lines);
});
