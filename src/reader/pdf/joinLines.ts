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
/** Of a list. */
const POINT = /^(?:[•▪●*–-]|\d+[.)])\s/;
/** A new sentence, or a numbered line. */
const BEGINNING = /^["'“‘(]?[\p{Lu}\d]/u;
const SMALL = /^\p{Ll}/u;
/** No column of text is narrower, but a list of words is. */
const NARROWEST = 20;
/** A page of fewer lines has nothing around its text. */
const FEWEST = 4;

const isRow = (line: string) => line.includes("\t");

const getWidth = (line: string) => line.length + (line.match(WIDE)?.length ?? 0);

/** What the next line would have had to offer for the line before it. */
const getFirstWidth = (line: string) => {
  const [word = ""] = /^[\u2e80-\uffef]|^\S+/.exec(line) ?? [];
  return getWidth(word) > word.length ? 2 : word.length + 1;
};

/** Whether the line at a place has no room for the first word of the next one, as far as the lines around them tell. */
function isFull(lines: readonly string[], place: number): boolean {
  const [line = "", next = ""] = [lines[place], lines[place + 1]];
  if (LEADER.test(line) || isRow(line) || POINT.test(next)) return false;
  const near = lines
    .slice(Math.max(place - NEAR, 0), place + NEAR + 1)
    .filter((one) => !LEADER.test(one) && !isRow(one) && !POINT.test(one));
  const widths = near.map(getWidth).sort((one, other) => one - other);
  // A heading, or a line that runs across both columns, can be much longer than the others.
  const width = widths[Math.floor(widths.length * 0.75)] ?? 0;
  if (near.length > 4) {
    // Letters that stand below each other are a line of vertical writing.
    if (width > 2 && width < NARROWEST) return false;
    // In a poem, each line begins anew.
    const isPoem = near.filter((one) => BEGINNING.test(one)).length > near.length * 0.7;
    if (isPoem && !SMALL.test(next)) return false;
  }
  return getWidth(line) + getFirstWidth(next) > width * (END.test(line) ? LITTLE_SLACK : SLACK);
}

/** A page's number becomes the same on all pages. */
const levelNumber = (text: string, page: number): string =>
  text.replace(/\d+/, (number) => String(Number(number) - page));

/** At the top, the number stands alone or beside a title: “Unit 3” is a heading. */
const levelTop = (line: string, page: number): string =>
  line
    .split("\t")
    .map((cell) => (/\p{L}/u.test(cell) ? cell : levelNumber(cell, page)))
    .join("\t");

function trimLines(lines: readonly string[]): readonly string[] {
  const isWritten = (line: string) => line !== "";
  return lines.slice(Math.max(lines.findIndex(isWritten), 0), lines.findLastIndex(isWritten) + 1);
}

const hasEqual = (lines: readonly string[], page: number, steps: readonly number[]) =>
  steps.some((step) => lines[page + step] === lines[page]);

/** Takes away what stands on page after page around the text, and would part its sentences. A title stays once. */
function leaveOutMargins(pages: readonly (readonly string[])[]): (readonly string[])[] {
  const tops = pages.map(([top = ""]) => top);
  const feet = pages.map((lines) => lines.at(-1) ?? "");
  const levelTops = tops.map(levelTop);
  const levelFeet = feet.map(levelNumber);
  // Left and right pages can have their own.
  const isMargin = (lines: readonly string[], level: readonly string[], page: number) =>
    (lines[page]!.length > 2 && hasEqual(lines, page, [-2, -1])) ||
    (/\d/.test(lines[page]!) && hasEqual(level, page, [-2, -1, 1, 2]));
  return pages.map((lines, page) => {
    if (lines.length < FEWEST) return lines;
    const start = isMargin(tops, levelTops, page) ? 1 : 0;
    const end = isMargin(feet, levelFeet, page) ? -1 : undefined;
    return trimLines(lines.slice(start, end));
  });
}

/**
 * The text of a document as paragraphs, with the offset at which each page begins. A document only knows lines: one
 * that is full goes on in the next, also on the next page, unless an empty line stands between them.
 */
export function joinLines(text: string): { text: string; pages: number[] } {
  const paper = text
    .split("\f")
    .map((page) => trimLines(page.split(/\r\n?|\n/).map((line) => line.replace(/[^\S\t]+/g, " ").trim())));
  // Some have two lines at an edge.
  const pageLines = leaveOutMargins(leaveOutMargins(paper));
  const written = pageLines.flat().filter((line) => line);
  const full = written.map((_, place) => isFull(written, place));
  // Where few lines are full, as in a poem or a list of words, a small letter begins no paragraph either.
  const isProse = (place: number) => {
    const near = full.slice(Math.max(place - NEAR, 0), place + NEAR);
    return near.length < 5 || near.filter(Boolean).length > near.length / 3;
  };
  let joined = "";
  let place = -1;
  let isApart = false;
  const pages = pageLines.map((lines) => {
    let start: number | undefined;
    isApart ||= END.test(written[place] ?? "");
    for (const line of lines) {
      if (!line) {
        isApart = true;
        continue;
      }
      const last = written[place];
      const isInSentence =
        SMALL.test(line) && !(last && (isRow(last) || END.test(last))) && (isProse(place) || full[place]);
      if (isInSentence && last && /\p{Ll}-$/u.test(last)) joined = joined.slice(0, -1);
      else if (last && (isInSentence || (!isApart && full[place])) && !isRow(line))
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
