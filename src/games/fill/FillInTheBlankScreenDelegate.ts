import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { getTimeForTerm } from "../framework/play/getTimeForTerm";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { findSynonyms } from "./findSynonyms";
import type { ObservableFillInTheBlankQuestion } from "./ObservableFillInTheBlankQuestion";
import type { ObservableFillInTheBlankScreen } from "./ObservableFillInTheBlankScreen";

/** A written answer may be mended: mistakes cost points, and only the clock takes a heart. */
export class FillInTheBlankScreenDelegate extends SkillGameDelegate<
  ObservableFillInTheBlankQuestion,
  ObservableFillInTheBlankScreen
> {
  /** Follows the field: an answer that stands there counts when the time is up. */
  readonly type = (text: string): void =>
    runInAction(() => {
      this.screen.gameState.currentAnswer = text;
    });

  /** Takes the text that the learner has handed in, and answers whether it is right. */
  readonly submit = (text: string): boolean => {
    const { gameState } = this.screen;
    const { checking, currentQuestion, numFalseHitEnter } = gameState;
    if (checking || !currentQuestion) return false;
    this.type(text);
    if (gameState.isCurrentAnswerCorrect) {
      this.handleAnswerCorrect();
      return true;
    }
    this.handleAnswerInCorrect(true);
    runInAction(() => numFalseHitEnter.set(currentQuestion.questionId, this.getHitEnterFail() + 1));
    return false;
  };

  /** The view has let the question fade out. */
  readonly endFadeOut = (): void =>
    runInAction(() => {
      this.screen.gameState.shouldRunFadeOutAnimation = false;
    });

  /** Nobody is kept from the rest of the words by one of them. */
  get canSkip(): boolean {
    return this.getHitEnterFail() + this.getCurFalse() >= get("numFalseShowSkipFillGame");
  }

  override getTimeToPlay() {
    return getTimeForTerm(this.screen.gameState.getAnswer, "fillInTheBlank");
  }

  protected askNext(isRetry: boolean): ObservableFillInTheBlankQuestion | undefined {
    this.screen.gameState.currentAnswer = "";
    this.screen.gameState.langCode = this.tools.stores.setStore.existingCurrentSet.learningLanguageCode;
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override get isAnswered(): boolean {
    return this.screen.gameState.isCurrentAnswerCorrect;
  }

  protected override onQuestion(): void {
    const { gameState, vocabularyList } = this.screen;
    const { currentQuestion } = gameState;
    if (currentQuestion)
      void findSynonyms(this.tools, currentQuestion, vocabularyList.get(currentQuestion.questionId));
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioFill);
  }

  /** A question fades out before the next one comes. */
  protected override playCorrect(shortest: number, done: () => void): void {
    const { gameState, gameStats } = this.screen;
    const fadeOut = () => {
      runInAction(() => {
        gameState.shouldRunFadeOutAnimation = true;
      });
      this.tools.observer.when(() => !gameState.shouldRunFadeOutAnimation, this.keepForPlay(done));
    };
    super.playCorrect(shortest, gameStats.indexQuestion < gameStats.total ? fadeOut : done);
  }

  protected override getPenalties() {
    return { count: this.getHitEnterFail(), weight: 1 };
  }

  protected override isFirstAnswer(): boolean {
    return super.isFirstAnswer() && this.getHitEnterFail() === 0;
  }

  /** The wrong answers handed in for the current term. */
  private getHitEnterFail(): number {
    const { currentQuestion, numFalseHitEnter } = this.screen.gameState;
    return numFalseHitEnter.get(currentQuestion?.questionId ?? "") ?? 0;
  }
}
