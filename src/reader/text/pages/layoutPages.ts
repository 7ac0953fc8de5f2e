import { type CutWord, cutWords } from "@/core/text/cutWords";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { isWideCharacter, TAB } from "./FontMetrics";
import { shapeArabic } from "./shapeArabic";
import type { TextLineRange, TextPage } from "./TextPage";

export interface PageSize {
  /** Of a line, in the unit of `getWidth`. */
  width: number;
  linesPerPage: number;
  /** Pages that are read one below the other may begin with the gap between two paragraphs. */
  keepsGaps: boolean;
  getWidth(code: number): number;
}

const LINE_FEED = 0x0a;
const SPACE = 0x20;
const codesOf = (marks: string) => new Set([...marks].map((mark) => mark.charCodeAt(0)));
const HYPHENS = codesOf("-–—/");
/** Marks that stay with the character before or behind them. */
const CLOSING = codesOf("，。！？；：、）」』】》〉”’…・ー％,.!?;:)]}\ufe0f\u200d");
const OPENING = codesOf("（「『【《〈“‘([{\u200d");
/** Thai, Lao, Burmese and Khmer: neither spaces nor single letters tell where their words end. */
const isUnspaced = (code: number) =>
  (code >= 0x0e00 && code <= 0x0eff) ||
  (code >= 0x1000 && code <= 0x109f) ||
  (code >= 0x1780 && code <= 0x17ff);
/** Of a paragraph, to find its first letter. */
const BEGINNING = 100;
const isSpace = (code: number) => code === SPACE || code === TAB;
const isLowHalf = (code: number) => code >= 0xdc00 && code <= 0xdfff;

function canBreakBetween(before: number, code: number): boolean {
  if (isLowHalf(code)) return false;
  if (isSpace(before)) return !isSpace(code);
  if (HYPHENS.has(before)) return !isSpace(code) && !HYPHENS.has(code);
  return (isWideCharacter(code) || isWideCharacter(before)) && !CLOSING.has(code) && !OPENING.has(before);
}

class Paragraph {
  readonly shaped: string;
  /** Those that begin behind the last line, once a line has to end within them. */
  private words: CutWord[] | undefined;

  constructor(
    private readonly text: string,
    readonly start: number,
  ) {
    this.shaped = shapeArabic(text);
  }

  /** The last place up to `limit` where a word begins. It is sought from the first line to the last. */
  findWordStart(limit: number): number {
    this.words ??= cutWords(this.text).reverse();
    let found = this.start;
    for (let word = this.words.at(-1); word && this.start + word.index <= limit; word = this.words.at(-1)) {
      found = this.start + word.index;
      this.words.pop();
    }
    return found;
  }
}

/** A letter with its signs is never cut: the nearest place before `index` where one begins. */
function findLetterStart(text: string, start: number, index: number): number {
  let cut = index;
  while (cut > start + 1 && (isLowHalf(text.charCodeAt(cut)) || /^\p{M}/u.test(text.slice(cut, cut + 2))))
    cut--;
  return cut;
}

/** Where the line that begins at `start` ends, and where the next one begins. */
function fitLine(
  text: string,
  start: number,
  width: number,
  measure: (index: number) => number,
  findWordStart: (limit: number) => number,
): { end: number; next: number } {
  let used = 0;
  let breakAt = start;
  let before = 0;
  for (let index = start; index < text.length; index++) {
    const code = text.charCodeAt(index);
    if (code === LINE_FEED) return { end: index, next: index + 1 };
    if (index > start && canBreakBetween(before, code)) breakAt = index;
    used += measure(index);
    // Spaces may reach into the margin.
    if (used > width && !isSpace(code) && index > start) {
      const wordStart = isUnspaced(code) ? findWordStart(index) : start;
      const cut = Math.max(breakAt, wordStart);
      const next = cut > start ? cut : findLetterStart(text, start, index);
      return { end: next, next };
    }
    before = code;
  }
  return { end: text.length, next: text.length };
}

/** Cuts a text into pages, one at a time, so that a long text can be laid out in several turns. */
export function* layoutPages(text: string, size: PageSize): Generator<TextPage, void> {
  let paragraph = new Paragraph("", 0);
  const measure = (index: number) => size.getWidth(paragraph.shaped.charCodeAt(index - paragraph.start));
  const findWordStart = (limit: number) => paragraph.findWordStart(limit);
  let lines: TextLineRange[] = [];
  let fromRight = false;
  let pageStart = 0;
  let place = 0;
  while (place < text.length) {
    if (place === 0 || text.charCodeAt(place - 1) === LINE_FEED) {
      const lineFeed = text.indexOf("\n", place);
      paragraph = new Paragraph(text.slice(place, lineFeed < 0 ? undefined : lineFeed), place);
      fromRight = isRightToLeft(text.slice(place, place + BEGINNING));
    }
    const { end, next } = fitLine(text, place, size.width, measure, findWordStart);
    if (size.keepsGaps || lines.length > 0 || text.slice(place, end).trim())
      lines.push({ start: place, end, isRightToLeft: fromRight });
    place = next;
    if (lines.length === size.linesPerPage || (place >= text.length && lines.length > 0)) {
      yield { start: pageStart, end: place, lines };
      pageStart = place;
      lines = [];
    }
  }
}
