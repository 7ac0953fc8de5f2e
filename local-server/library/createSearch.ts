import { splitSenses } from "@/core/text/splitSenses";
import { getSpellings } from "../dictionary/learnersDictionary";

const normalize = (text: string) => text.normalize("NFC").replace(/\s+/g, " ").trim().toLowerCase();
/** Without accents: who types "con tho" finds "con thỏ". */
const strip = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").replace(/đ/g, "d");

const LETTER = "[\\p{L}\\p{M}\\p{N}]";
/** Chinese has no spaces between its words. */
const UNSPACED = /\p{Script=Han}/u;

/**
 * Finds things by their texts: first those that are called so, then those that have the typed words, then those with
 * words that only begin so.
 */
export function createSearch(typed: string) {
  const search = normalize(typed);
  const pattern = search.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&");
  const start = UNSPACED.test(search) ? "" : `(?<!${LETTER})`;
  const begins = new RegExp(start + pattern, "u");
  const stands = new RegExp(`${start}${pattern}(?!${LETTER})`, "u");
  // "cat" is no "cắt" without its accents: it is an English word.
  const isForeign = search !== strip(search) || getSpellings(search).length > 0;
  const rank = (text: string): number => {
    const senses = splitSenses(text).map(normalize);
    const found = isForeign ? senses : [...senses, ...senses.map(strip)];
    if (found.includes(search)) return 0;
    if (found.some((sense) => stands.test(sense))) return 1;
    return found.some((sense) => begins.test(sense)) ? 2 : 3;
  };
  return <Item>(items: readonly Item[], getTexts: (item: Item) => readonly string[]): Item[] => {
    if (!search) return [...items];
    return items
      .map((item) => ({ item, rank: Math.min(...getTexts(item).map(rank)) }))
      .filter((found) => found.rank < 3)
      .sort((a, b) => a.rank - b.rank)
      .map(({ item }) => item);
  };
}
