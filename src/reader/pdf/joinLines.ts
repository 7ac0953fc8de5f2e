import { getLineSpace } from "@/platform/documents/getLineSpace";

/** A line is compared with so many before it and behind it. */
const NEAR = 8;
/** Letters are not equally wide, so a line of fewer than the others can be full as well. */
const SLACK = 0.85;
/** Where a sentence ends too, a paragraph more often does. */
const LITTLE_SLACK = 0.95;
const END = /[.!?…。！？]["'”’」』）)]*$/u;
const WIDE = /[\u1100-\u115f\u2e80-\uffef]/g;
/** The dots of a table of contents. */
const LEADER = /(?:[.·…]\s?){4}/;
/** A point of a list, a new sentence, a row of a table. */
const BEGINNING = /^(?:["'“‘(]?\p{Lu}|[\d•▪●*–—-])/u;

const getWidth = (line: string) => line.length + (line.match(WIDE)?.length ?? 0);

/** What the next line would have had to offer for the line before it. */
const getFirstWidth = (line: string) => {
  const [word = ""] = /^[\u2e80-\uffef]|^\S+/.exec(line) ?? [];
  return getWidth(word) > word.length ? 2 : word.length + 1;
};

/** Whether the line at a place has no room for the first word of the next one, as far as the lines around them tell. */
function isFull(lines: readonly string[], place: number): boolean {
  const [line = "", next = ""] = [lines[place], lines[place + 1]];
  if (LEADER.test(line) || /^(?:[•▪●*–-]|\d+[.)])\s/.test(next)) return false;
  const near = lines.slice(Math.max(place - NEAR, 0), place + NEAR + 1).filter((one) => !LEADER.test(one));
  // In a poem or a table, each line begins anew.
  if (near.length > 4 && near.filter((one) => BEGINNING.test(one)).length > near.length * 0.7) return false;
  const widths = near.map(getWidth).sort((one, other) => one - other);
  // A heading, or a line that runs across both columns, can be much longer than the others.
  const width = widths[Math.floor(widths.length * 0.75)] ?? 0;
  return getWidth(line) + getFirstWidth(next) > width * (END.test(line) ? LITTLE_SLACK : SLACK);
}

/**
 * The text of a document as paragraphs, with the offset at which each page begins. A document only knows lines: one
 * that is full goes on in the next, also on the next page, unless an empty line stands between them.
 */
export function joinLines(text: string): { text: string; pages: number[] } {
  const pageLines = text
    .split("\f")
    .map((page) => page.split(/\r\n?|\n/).map((line) => line.replace(/\s+/g, " ").trim()));
  const written = pageLines.flat().filter((line) => line);
  let joined = "";
  let place = -1;
  let isApart = false;
  const pages = pageLines.map((lines) => {
    let start: number | undefined;
    for (const line of lines) {
      if (!line) {
        isApart = true;
        continue;
      }
      const last = written[place];
      const isInSentence = /^\p{Ll}/u.test(line);
      if (isInSentence && last && /\p{Ll}-$/u.test(last)) joined = joined.slice(0, -1);
      else if (last && (isInSentence || (!isApart && isFull(written, place))))
        joined += getLineSpace(last, line);
      else if (last) joined += "\n";
      start ??= joined.length;
      joined += line;
      place++;
      isApart = false;
    }
    return start ?? joined.length;
  });
  return { text: joined, pages };
}
