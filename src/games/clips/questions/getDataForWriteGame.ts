import type { DialogLine } from "@/state/video/VideoRecord";
import { type ContextWindow, partitionStrQuiz } from "./partitionStrQuiz";

export interface WriteGameItem {
  /** What the learner writes. */
  word: string;
  transcript: string;
  /** The line's `seq`. */
  index: number;
  partitionContext: ContextWindow;
}

/** Of a short line one word stays, of a longer one so many go. */
const SHORT_LINE = 5;
const HIDDEN = 5;

/** Makes a question of each line of a clip: some of its words, drawn at random, are to be written. */
export const getDataForWriteGame = (lines: readonly DialogLine[]): WriteGameItem[] =>
  lines.map(({ transcript, seq }) => {
    const words = transcript.split(/\s+/);
    const drawn = Math.floor(Math.random() * words.length);
    const hidden = words.length <= SHORT_LINE ? words.length - 1 : HIDDEN;
    const partitionContext = partitionStrQuiz(words, drawn, hidden - 1);
    return { word: partitionContext.word, transcript, index: seq, partitionContext };
  });
