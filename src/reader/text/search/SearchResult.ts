import type { TextRange } from "@/core/text/TextRange";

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
