import { limitContextWords } from "@/core/text/limitContextWords";
import type { DialogLine } from "@/state/video/VideoRecord";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { ClipQuestionDelegate } from "../frame/ClipQuestionDelegate";
import { cleanLines } from "../frame/cleanLines";
import { buildQuestion } from "../questions/buildQuestion";

/** A sentence cut around a word and its neighbours. */
interface ContextWindow {
  /** The words before the window. */
  firstExam: string;
  /** The word with its neighbours. */
  word: string;
  /** The words after the window. */
  lastExam: string;
}

/** @param limit so many neighbours belong to the window */
export function partitionStrQuiz(words: readonly string[], index: number, limit: number): ContextWindow {
  const cut = limitContextWords(words.slice(0, index), words.slice(index + 1), limit);
  return {
    firstExam: cut.firstExamRest,
    word: [...cut.firstExamLimit, words[index], ...cut.lastExamLimit].join(" "),
    lastExam: cut.lastExamRest,
  };
}

interface WriteGameItem {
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

export type ClipWritingQuestion = WriteGameItem & { answer: string };

/** Of a shorter line no word would be left to go by. */
const MIN_WORDS = 3;
/** After so many wrong tries there are no points left to win. */
const MOST_TRIES = 3;

/** The learner writes what is missing in each line. */
export class WritingVideoGameScreenDelegate extends ClipQuestionDelegate<ClipWritingQuestion> {
  protected createQuestions(lines: readonly DialogLine[]): ClipWritingQuestion[] {
    return buildQuestion(getDataForWriteGame(cleanLines(lines, MIN_WORDS)));
  }

  protected getSeq({ index }: ClipWritingQuestion): number {
    return index;
  }

  readonly onAnswer = (isCorrect: boolean): void => {
    soundEffects[isCorrect ? "playCorrect" : "playInCorrect"]();
    if (!isCorrect) this.countRetry();
    if (isCorrect || this.model.reTryTimes >= MOST_TRIES) this.answer(isCorrect);
  };

  readonly giveUp = (): void => this.answer(false);
}
