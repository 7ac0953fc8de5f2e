import type { ObservableTextPages } from "../pages/ObservableTextPages";
import type { SearchResult } from "./SearchResult";

const SNIPPET = 140;
/** Nobody looks through more; a search for "a" in a book would find tens of thousands. */
const MOST_RESULTS = 1000;
const UNSPACED = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Thai}]/u;

/** Finds whole words, in any case and across line breaks; scripts without spaces have no ends of words. */
function createPattern(sought: string): RegExp {
  const literal = sought.replace(/[\\^$.*+?()[\]{}|/-]/g, "\\$&").replace(/\s+/g, "\\s+");
  const isWord = (character = "") => /[\p{L}\p{N}_]/u.test(character) && !UNSPACED.test(character);
  const before = isWord(sought[0]) ? "(?<![\\p{L}\\p{N}_])" : "";
  const after = isWord(sought.at(-1)) ? "(?![\\p{L}\\p{M}\\p{N}_])" : "";
  return new RegExp(before + literal + after, "giu");
}

/** All places of the text where the words stand, with a few words before each. */
export function searchText(layout: ObservableTextPages, textSearch: string): SearchResult[] {
  const sought = textSearch.trim();
  if (!sought) return [];
  const results: SearchResult[] = [];
  for (const { 0: found, index } of layout.text.matchAll(createPattern(sought))) {
    const before = layout.text.slice(Math.max(index - SNIPPET, 0), index);
    const near = before.slice(before.lastIndexOf("\n") + 1).match(/(?:\S+\s+){0,3}\S*$/)?.[0] ?? "";
    const start = index - near.length;
    const end = index + found.length;
    results.push({
      text: layout.text.slice(start, Math.max(start + SNIPPET, end)).replace(/\s/g, " "),
      startIndexHighlight: near.length,
      endIndexHighlight: near.length + found.length,
      range: { start: index, end },
      page: layout.findPage(index),
    });
    if (results.length === MOST_RESULTS) break;
  }
  return results;
}
