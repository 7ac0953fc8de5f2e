import { runInAction } from "mobx";
import type { DialogLine } from "@/state/video/VideoRecord";
import { convertPointToStatus } from "../../framework/points/convertPointToStatus";
import { ClipGameDelegate } from "./ClipGameDelegate";
import { calculatePoint } from "./calculatePoint";
import type { GameEntry, GamePlace } from "./GameEntry";
import type { ObservableClipQuestionScreen } from "./ObservableClipQuestionScreen";

/** Asks about the lines of a clip, one after the other. */
export abstract class ClipQuestionDelegate<
  Question,
  Screen extends ObservableClipQuestionScreen<Question> = ObservableClipQuestionScreen<Question>,
> extends ClipGameDelegate<Screen> {
  protected abstract createQuestions(lines: readonly DialogLine[]): Question[];
  /** The `seq` of the line that is asked about. */
  protected abstract getSeq(question: Question): number;

  protected playQuestion(): void {
    this.playLine(this.lineIndex);
  }

  protected prepareQuestions({ currentIndex = 0 }: GameEntry): void {
    const { screen } = this;
    screen.questions = this.createQuestions(this.video.lines);
    screen.gameIdx = Math.max(Math.min(currentIndex, screen.questions.length - 1), 0);
    this.ask();
  }

  /** Where the line of the question stands in the clip. */
  get lineIndex(): number {
    const { question } = this.screen;
    return question ? this.video.lines.findIndex(({ seq }) => seq === this.getSeq(question)) : -1;
  }

  /** The learner has found the answer, or gives up. */
  protected answer(result: boolean): void {
    const { screen } = this;
    if (screen.result !== undefined) return;
    runInAction(() => {
      screen.result = result;
    });
    if (result) this.tools.playRight();
  }

  protected countRetry(): void {
    runInAction(() => {
      this.screen.retry += 1;
    });
  }

  /** Only now the answer counts: whoever quits before is asked the same again. */
  readonly nextQuestion = (): void => {
    const { screen } = this;
    const { result, retry, game } = screen;
    if (result === undefined) return;
    runInAction(() => {
      screen.point += calculatePoint({ result, retry }, game.point, game.type);
    });
    this.passQuestion();
  };

  protected passQuestion(): void {
    runInAction(() => {
      this.screen.gameIdx += 1;
    });
    if (this.screen.question) this.ask();
    else this.end();
  }

  /** Every question has been passed. */
  protected end(): void {
    this.finish();
  }

  protected ask(): void {
    runInAction(() => {
      this.screen.retry = 0;
      this.screen.result = undefined;
    });
    this.playQuestion();
  }

  protected override review(): void {
    const { cutClipId } = this.params;
    const { point, total, game } = this.screen;
    if (cutClipId) this.tools.reviewDelegate.save(cutClipId, convertPointToStatus(point, total * game.point));
  }

  protected getPlace(): GamePlace {
    const { done, total } = this.screen;
    return { currentIndex: done, percent: done / Math.max(total, 1) };
  }
}
