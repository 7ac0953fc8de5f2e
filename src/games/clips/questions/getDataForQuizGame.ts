import { shuffleApart } from "@/core/utils/shuffleApart";
import type { DialogLine } from "@/state/video/VideoRecord";

export interface WordChip {
  id: string;
  text: string;
}

export interface QuizGameItem extends DialogLine {
  subtitle: string;
  /** The words of the line in their order. */
  parseWord: WordChip[];
  /** The same in the order in which they are offered. */
  parseSub: WordChip[];
}

/** Makes a question of each line of a clip: its words are to be put in order. */
export const getDataForQuizGame = (lines: readonly DialogLine[]): QuizGameItem[] =>
  lines.map((line) => {
    const words = line.transcript.split(/\s+/).filter((word) => word);
    const parseWord = words.map((text, index) => ({ id: `${index}`, text }));
    return {
      ...line,
      subtitle: line.transcript,
      parseWord,
      parseSub: shuffleApart(parseWord, ({ text }) => text),
    };
  });
