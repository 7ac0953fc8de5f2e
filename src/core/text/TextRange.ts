/** A piece of a text: `end` is the offset behind its last character. */
export interface TextRange {
  start: number;
  end: number;
}
