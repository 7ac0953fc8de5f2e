/*
 * Plays the written game on a verdict from outside: submit is told whether the answer is right and
 * passes that on to the base class. Wrong answers are counted by questionId in the state's
 * numFalseHitEnter, and that one count feeds the way to skip, the penalty and the test for a first
 * answer.
 */
import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import type { ObservableFillInTheBlankQuestion } from "../framework/models/ObservableFillInTheBlankQuestion";
import type { ObservableFillInTheBlankScreen } from "../framework/models/ObservableFillInTheBlankScreen";
import { getTimeForTerm } from "../framework/play/getTimeForTerm";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";

/** A written answer may be mended: mistakes cost points, and only the clock takes a heart. */
export class FillScreenDelegate extends SkillGameDelegate<
  ObservableFillInTheBlankQuestion,
  ObservableFillInTheBlankScreen
> {
  readonly submit = (isCorrect: boolean): void => {
    const { checking, currentQuestion, numFalseHitEnter } = this.screen.gameState;
    if (checking || !currentQuestion) return;
    if (isCorrect) {
      this.handleAnswerCorrect();
      return;
    }
    // Runs before the count is raised: while it is at work getMistakes still leaves this answer
    // out, so isFirstAnswer can hold for a first mistake.
    this.handleAnswerInCorrect(true);
    runInAction(() => numFalseHitEnter.set(currentQuestion.questionId, this.getMistakes() + 1));
  };

  /** Nobody is kept from the rest of the words by one of them. */
  get canSkip(): boolean {
    // With a threshold of 3, two wrong answers here and a getCurFalse of 1 open the way, as 2 + 1
    // >= 3.
    return this.getMistakes() + this.getCurFalse() >= get("numFalseShowSkipFillGame");
  }

  override getTimeToPlay() {
    return getTimeForTerm(this.screen.gameState.getAnswer, "fillInTheBlank");
  }

  protected askNext(isRetry: boolean): ObservableFillInTheBlankQuestion | undefined {
    this.screen.gameState.langCode = this.tools.stores.setStore.existingCurrentSet.learningLanguageCode;
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override onQuestion(): void {
    if (this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioFill) this.readQuestion();
  }

  protected override getPenalties() {
    return { count: this.getMistakes(), weight: 1 };
  }

  protected override isFirstAnswer(): boolean {
    return super.isFirstAnswer() && this.getMistakes() === 0;
  }

  /** The wrong answers handed in for the current term. */
  private getMistakes(): number {
    // Nothing in this class clears the counts, so a term that is asked again still has its earlier
    // mistakes.
    const { currentQuestion, numFalseHitEnter } = this.screen.gameState;
    return numFalseHitEnter.get(currentQuestion?.questionId ?? "") ?? 0;
  }
}
