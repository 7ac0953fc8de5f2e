/** A piece of a text that is short enough to be spoken at once. */
export interface SpokenChunk {
  sentence: string;
  /** The numbers of its words in the word list of the reader, in spoken order. */
  indexArr: readonly number[];
  wordArr: readonly string[];
}

export interface ReadingOptions {
  lang: string;
  /** 1 is the voice's own pace. */
  rate: number;
  isConnected?: boolean | null;
  /**
   * Called with false whenever the reading falls silent. One that was read to its end then calls it with true:
   * the sign to turn the page.
   */
  onEnd?(isFinished: boolean): void;
  /** The number of the word that is being spoken, in the reader's word list. */
  onWordIndex?(wordNumber: number): void;
  /** Why nothing is spoken. `onEnd` follows. */
  onError?(failure: unknown): void;
}

/** Something that has a voice. */
export interface SpeakEngine {
  /** Resolves when the chunk was spoken, or the signal stopped it. */
  speak(
    chunk: SpokenChunk,
    options: ReadingOptions,
    signal: AbortSignal,
    onWord: (wordNumber: number) => void,
  ): Promise<void>;
  /** Makes the next chunk ready, so that no pause comes between them. */
  prepare?(chunk: SpokenChunk, options: ReadingOptions): void;
}
