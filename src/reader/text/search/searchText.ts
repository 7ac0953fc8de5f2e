import { escapePattern } from "@/core/text/escapePattern";
import type { TextRange } from "@/core/text/TextRange";
import type { ObservableTextPages } from "../pages/ObservableTextPages";

/** One place where the search text stands. */
export interface SearchResult {
  /** The text from a few words before the place on. */
  text: string;
  /** Where the found words stand in `text`. */
  startIndexHighlight: number;
  endIndexHighlight: number;
  /** Where they stand in the whole text. */
  range: TextRange;
  /** From 0. */
  page: number;
}

const SNIPPET = 140;
/** Nobody looks through more; a search for "a" in a book would find tens of thousands. */
const MOST_RESULTS = 1000;
const UNSPACED = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Thai}]/u;
const WORD_LETTER = `(?!${UNSPACED.source})[\\p{L}\\p{M}\\p{N}_]`;
/** What a row has room for before the found words, in characters: those without spaces are twice as wide. */
const LEAD = { spaced: 32, unspaced: 8 };

/** Finds whole words, in any case and across line breaks; scripts without spaces have no ends of words. */
function createPattern(sought: string): RegExp {
  const literal = escapePattern(sought).replace(/\s+/g, "\\s+");
  const before = new RegExp(`^${WORD_LETTER}`, "u").test(sought) ? `(?<!${WORD_LETTER})` : "";
  const after = new RegExp(`${WORD_LETTER}$`, "u").test(sought) ? `(?!${WORD_LETTER})` : "";
  return new RegExp(before + literal + after, "giu");
}

/** The text with each letter and its accents in one character, and the way back from its offsets, taken in order. */
function compose(text: string) {
  const shifts: { from: number; by: number }[] = [];
  let by = 0;
  const composed = text.replace(/\P{M}[\p{M}\u1160-\u11ff]+/gu, (letter, offset: number) => {
    const one = letter.normalize("NFC");
    by += letter.length - one.length;
    shifts.push({ from: offset + letter.length - by, by });
    return one;
  });
  let passed = 0;
  const toOffset = (index: number) => {
    while ((shifts[passed]?.from ?? Infinity) <= index) passed++;
    return index + (shifts[passed - 1]?.by ?? 0);
  };
  return { composed, toOffset };
}

/** A few words of the paragraph before an offset. */
function getLead(text: string, offset: number): string {
  const before = text.slice(Math.max(offset - SNIPPET, 0), offset);
  const words = before.slice(before.lastIndexOf("\n") + 1).match(/(?:\S+\s+){0,3}\S*$/)?.[0] ?? "";
  return [...words].slice(-(UNSPACED.test(words) ? LEAD.unspaced : LEAD.spaced)).join("");
}

/** All places of the text where the words stand, with a few words before each. */
export function searchText(layout: ObservableTextPages, textSearch: string): SearchResult[] {
  const sought = textSearch.trim().normalize("NFC");
  if (!sought) return [];
  const { composed, toOffset } = compose(layout.text);
  const results: SearchResult[] = [];
  for (const { 0: found, index } of composed.matchAll(createPattern(sought))) {
    const lead = getLead(composed, index).length;
    const end = index + found.length;
    const range = { start: toOffset(index), end: toOffset(end) };
    results.push({
      text: composed.slice(index - lead, Math.max(index - lead + SNIPPET, end)).replace(/\s/g, " "),
      startIndexHighlight: lead,
      endIndexHighlight: lead + found.length,
      range,
      page: layout.findPage(range.start),
    });
    if (results.length === MOST_RESULTS) break;
  }
  return results;
}
