/** A term to build, in whatever question it is asked for. */
export interface BuiltTerm {
  vocabularyTerm: string;
  /** The pieces to build it with. */
  words: readonly string[];
}
