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
