import type { DialogLine } from "@/state/video/VideoRecord";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { ClipQuestionDelegate } from "../frame/ClipQuestionDelegate";
import { cleanLines } from "../frame/cleanLines";
import { buildQuestion } from "../questions/buildQuestion";
import { getDataForWriteGame, type WriteGameItem } from "../questions/getDataForWriteGame";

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
    if (isCorrect || this.screen.reTryTimes >= MOST_TRIES) this.answer(isCorrect);
  };

  readonly giveUp = (): void => this.answer(false);
}
