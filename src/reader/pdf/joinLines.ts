/** From this share of the longest line on, a line ends because the paper did. */
const FULL = 0.7;

/**
 * The text of a document as paragraphs. A document only knows lines: one that is full goes on in the next, also
 * on the next page, unless an empty line stands between them.
 */
export function joinLines(text: string): string {
  const lines = text.split(/\r\n?|[\n\f]/).map((line) => line.replace(/\s+/g, " ").trim());
  const full = lines.reduce((longest, { length }) => Math.max(longest, length), 0) * FULL;
  let joined = "";
  let last = "";
  let isApart = false;
  for (const line of lines) {
    if (!line) {
      isApart = true;
      continue;
    }
    const isInSentence = /^\p{Ll}/u.test(line);
    if (isInSentence && /\p{Ll}-$/u.test(last)) joined = joined.slice(0, -1) + line;
    else if (isInSentence || (last.length >= full && !isApart)) joined += getSpace(last, line) + line;
    else joined += last ? `\n${line}` : line;
    last = line;
    isApart = false;
  }
  return joined;
}

const CHINESE = /[\p{Script=Han}\u3000-\u303f\uff00-\uffef]/u;

/** Chinese has no spaces between its words. */
const getSpace = (before: string, after: string) =>
  !before || (CHINESE.test(before.at(-1)!) && CHINESE.test(after[0]!)) ? "" : " ";
