/*
 * Runs the quiz in which a line is rebuilt by tapping its words in order. Each tap is checked
 * against the next expected word: a right one joins placed, a wrong one is marked and counted as a
 * retry, and the last right one answers the question.
 */
import { runInAction } from "mobx";
import type { DialogLine } from "@/state/video/VideoRecord";
import {
  getDataForQuizGame,
  type QuizGameItem,
  type WordChip,
} from "../../framework/clips/getDataForQuizGame";
import { ClipQuestionDelegate } from "../frame/ClipQuestionDelegate";
import { cleanLines } from "../frame/cleanLines";
import type { ObservableClipQuizScreen } from "./ObservableClipQuizScreen";

const MIN_WORDS = 2;

/** The learner builds each line from its words. */
export class ClipQuizDelegate extends ClipQuestionDelegate<QuizGameItem, ObservableClipQuizScreen> {
  protected createQuestions(lines: readonly DialogLine[]): QuizGameItem[] {
    return getDataForQuizGame(cleanLines(lines, MIN_WORDS));
  }

  protected getSeq({ seq }: QuizGameItem): number {
    return seq;
  }

  protected override ask(): void {
    runInAction(() => {
      // Chip ids are positions within a line and so recur in the next one; ids left here would
      // make its chips count as taken.
      this.screen.placed.clear();
      this.screen.wrongId = undefined;
    });
    super.ask();
  }

  /** A word that comes twice may be taken from either place. */
  readonly onClickItem = ({ id, text }: WordChip): void => {
    const { placed, question } = this.screen;
    if (!question || placed.includes(id)) return;
    // Texts are compared, not ids, so either chip of a repeated word fits.
    const isRight = question.parseWord[placed.length]?.text === text;
    runInAction(() => {
      this.screen.wrongId = isRight ? undefined : id;
      if (isRight) placed.push(id);
    });
    if (!isRight) this.countRetry();
    else if (placed.length === question.parseWord.length) this.answer(true);
  };
}
