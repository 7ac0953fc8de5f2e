import { runInAction } from "mobx";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { GameEntry, GamePlace } from "@/video/progress/GameEntry";
import { ClipGameDelegate } from "./ClipGameDelegate";
import type { ObservableClipQuestionScreen } from "./ObservableClipGameScreen";

interface ClipAnswer {
  /** Whether it is right. */
  result?: boolean;
  /** The wrong tries before it. */
  retry?: number;
}

const JUDGED: readonly ProgressGameType[] = [ProgressGameType.QUIZ, ProgressGameType.WRITE];

/** The points of an answer: all of them at the first try, half at the second. Listening and speaking always count. */
export function calculatePoint(
  { result, retry = 0 }: ClipAnswer,
  point: number,
  type: ProgressGameType,
): number {
  if (!JUDGED.includes(type)) return point;
  if (result !== true || retry > 1) return 0;
  return retry === 1 ? point / 2 : point;
}

/** Asks about the lines of a clip, one after the other. */
export abstract class ClipQuestionDelegate<
  Question,
  Model extends ObservableClipQuestionScreen<Question> = ObservableClipQuestionScreen<Question>,
> extends ClipGameDelegate<Model> {
  protected abstract createQuestions(lines: readonly DialogLine[]): Question[];
  /** The `seq` of the line that is asked about. */
  protected abstract getSeq(question: Question): number;

  protected playQuestion(): void {
    this.playSub(this.lineIndex);
  }

  protected prepareQuestions({ currentIndex = 0 }: GameEntry): void {
    const { model } = this;
    model.questions = this.createQuestions(this.video.lines);
    model.gameIdx = Math.max(Math.min(currentIndex, model.questions.length - 1), 0);
    this.ask();
  }

  /** Where the line of the question stands in the clip. */
  get lineIndex(): number {
    const { question } = this.model;
    return question ? this.video.lines.findIndex(({ seq }) => seq === this.getSeq(question)) : -1;
  }

  /** The learner has found the answer, or gives up. */
  protected answer(result: boolean): void {
    const { model } = this;
    if (model.result !== undefined) return;
    runInAction(() => {
      model.result = result;
    });
  }

  protected countRetry(): void {
    runInAction(() => {
      this.model.reTryTimes += 1;
    });
  }

  /** Only now the answer counts: whoever quits before is asked the same again. */
  readonly nextQuestion = (): void => {
    if (this.model.result === undefined || !this.model.question) return;
    runInAction(() => this.countAnswer());
    this.passQuestion();
  };

  protected countAnswer(): void {
    const { result, reTryTimes, game } = this.model;
    this.model.point += calculatePoint({ result, retry: reTryTimes }, game.point, game.type);
  }

  /** Behind the last question where none is left. */
  protected findNextQuestion(): number {
    return this.model.gameIdx + 1;
  }

  protected passQuestion(): void {
    runInAction(() => {
      this.model.gameIdx = this.findNextQuestion();
    });
    if (!this.model.question) {
      this.end();
      return;
    }
    this.keepPlace();
    this.ask();
  }

  /** Every question has been passed. */
  protected end(): void {
    this.finish();
  }

  protected ask(): void {
    runInAction(() => {
      this.model.reTryTimes = 0;
      this.model.result = undefined;
    });
    this.playQuestion();
  }

  protected override review(): void {
    const { cutClipId } = this.screen.passedProps;
    const { point, done, game } = this.model;
    // Lines that were left out tell nothing.
    if (cutClipId && done > 0)
      this.tools.reviewDelegate.save(cutClipId, convertPointToStatus(point, done * game.point));
  }

  protected getPlace(): GamePlace {
    const { done, total } = this.model;
    return { currentIndex: done, percent: done / Math.max(total, 1) };
  }
}
