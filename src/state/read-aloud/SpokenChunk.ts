/** A piece of a text that is short enough to be spoken at once. */
export interface SpokenChunk {
  sentence: string;
  /** The numbers of its words in the word list of the reader, in spoken order. */
  indexArr: readonly number[];
  wordArr: readonly string[];
}
