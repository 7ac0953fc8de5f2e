/** From this share of the longest line on, a line ends because the paper did. */
const FULL = 0.7;

/**
 * The text of a document as paragraphs, with the offset at which each page begins. A document only knows lines: one
 * that is full goes on in the next, also on the next page, unless an empty line stands between them.
 */
export function joinLines(text: string): { text: string; pages: number[] } {
  const pageLines = text
    .split("\f")
    .map((page) => page.split(/\r\n?|\n/).map((line) => line.replace(/\s+/g, " ").trim()));
  const full = pageLines.flat().reduce((longest, { length }) => Math.max(longest, length), 0) * FULL;
  let joined = "";
  let last = "";
  let isApart = false;
  const pages = pageLines.map((lines) => {
    let start: number | undefined;
    for (const line of lines) {
      if (!line) {
        isApart = true;
        continue;
      }
      const isInSentence = /^\p{Ll}/u.test(line);
      if (isInSentence && /\p{Ll}-$/u.test(last)) joined = joined.slice(0, -1);
      else if (isInSentence || (last.length >= full && !isApart)) joined += getSpace(last, line);
      else if (last) joined += "\n";
      start ??= joined.length;
      joined += line;
      last = line;
      isApart = false;
    }
    return start ?? joined.length;
  });
  return { text: joined, pages };
}

const CHINESE = /[\p{Script=Han}\u3000-\u303f\uff00-\uffef]/u;

/** Chinese has no spaces between its words. */
const getSpace = (before: string, after: string) =>
  !before || (CHINESE.test(before.at(-1)!) && CHINESE.test(after[0]!)) ? "" : " ";
