import type { TextRange } from "../selection/TextRange";
import { isWide } from "./FontMetrics";
import type { TextPage } from "./TextPage";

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
const isLowHalf = (code: number) => code >= 0xdc00 && code <= 0xdfff;

function canBreakBetween(before: number, code: number): boolean {
  if (isLowHalf(code)) return false;
  if (before === SPACE) return code !== SPACE;
  if (HYPHENS.has(before)) return code !== SPACE && !HYPHENS.has(code);
  return (isWide(code) || isWide(before)) && !CLOSING.has(code) && !OPENING.has(before);
}

/** Where the line that begins at `start` ends, and where the next one begins. */
function fitLine(text: string, start: number, { width, getWidth }: PageSize): { end: number; next: number } {
  let used = 0;
  let breakAt = start;
  let before = 0;
  for (let index = start; index < text.length; index++) {
    const code = text.charCodeAt(index);
    if (code === LINE_FEED) return { end: index, next: index + 1 };
    if (index > start && canBreakBetween(before, code)) breakAt = index;
    used += getWidth(code);
    // Spaces may reach into the margin.
    if (used > width && code !== SPACE && index > start) {
      const cut = breakAt > start ? breakAt : isLowHalf(code) ? index - 1 : index;
      const next = Math.max(cut, start + 1);
      return { end: next, next };
    }
    before = code;
  }
  return { end: text.length, next: text.length };
}

/** Cuts a text into pages, one at a time, so that a long text can be laid out in several turns. */
export function* layoutPages(text: string, size: PageSize): Generator<TextPage, void> {
  let lines: TextRange[] = [];
  let pageStart = 0;
  let place = 0;
  while (place < text.length) {
    const { end, next } = fitLine(text, place, size);
    if (size.keepsGaps || lines.length > 0 || text.slice(place, end).trim())
      lines.push({ start: place, end });
    place = next;
    if (lines.length === size.linesPerPage || (place >= text.length && lines.length > 0)) {
      yield { start: pageStart, end: place, lines };
      pageStart = place;
      lines = [];
    }
  }
}
