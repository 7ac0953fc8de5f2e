import { observable, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import type { QuestionPlayer } from "../QuestionPlayer";

/** Takes a typed answer, which may be mended until it is right. */
export class CourseFillDelegate {
  /** The right answer is shown, as the learner gave up. */
  @observable accessor isSkipped = false;
  /** The right answer stands in the field. */
  private isTyped = false;

  constructor(
    readonly word: string,
    private readonly player: QuestionPlayer,
  ) {}

  readonly type = (_text: string, isCorrect: boolean): void => {
    this.isTyped = isCorrect;
  };

  readonly takeWaiting = (): boolean => {
    if (this.isTyped) this.player.handleAnswerCorrect();
    return this.isTyped;
  };

  readonly setAnswerWriting = (isCorrect: boolean): void => {
    const { player } = this;
    if (player.isChecking) return;
    if (isCorrect) {
      player.handleAnswerCorrect();
      return;
    }
    player.setQuestFalse();
    player.setHeartAndCheckOver();
  };

  /** Nobody is kept from the rest of a lesson by one word. */
  readonly skipQuestionCommon = (): void => {
    runInAction(() => {
      this.isSkipped = true;
    });
    this.player.handleAnswerCorrect({ withoutPoints: true });
  };

  getNumFalseToShowSkip(): boolean {
    return !this.player.isChecking && this.player.getQuestFalse() >= get("numFalseShowSkipFillGame");
  }
}
