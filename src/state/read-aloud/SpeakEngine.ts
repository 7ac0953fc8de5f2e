import type { ReadingOptions } from "./ReadingOptions";
import type { SpokenChunk } from "./SpokenChunk";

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
