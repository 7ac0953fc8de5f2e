import { runInAction } from "mobx";
import type { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import { fetchOtherTerms } from "../framework/fetching/fetchOtherTerms";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { MultiQuestionIterator } from "./MultiQuestionIterator";
import type { ObservableMultiQuestion } from "./ObservableMultiQuestion";
import type { ObservableMultiScreen } from "./ObservableMultiScreen";

export type MultiScreenModel = ObservableMultiScreen<ObservableSkillGameState<ObservableMultiQuestion>>;

export class MultiScreenDelegate extends SkillGameDelegate<
  ObservableMultiQuestion,
  MultiScreenModel,
  MultiQuestionIterator
> {
  readonly handleSelectAnswer = (answer: string, index: number): void => {
    const { gameState } = this.screen;
    if (gameState.checking) return;
    const isRight = answer === gameState.currentQuestion?.vocabularyTerm;
    runInAction(() => {
      gameState.indexSelect = index;
      gameState.containerAnimation = isRight ? "correct" : "incorrect";
    });
    if (isRight) this.handleAnswerCorrect();
    else this.showAnswerAndFail();
  };

  protected askNext(isRetry: boolean): ObservableMultiQuestion | undefined {
    const { playWithContextMulti, playWithDefMulti } =
      this.tools.gameDetailSettingsDelegate.getCurrentSettings();
    return this.questions[isRetry ? "nextIncorrect" : "next"](playWithContextMulti, playWithDefMulti);
  }

  protected override onQuestion(): void {
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioMulti);
  }

  protected override handleTimeUp(): void {
    this.showAnswerAndFail();
  }

  protected override prepareQuestions(terms: readonly GameTerm[], done: () => void): void {
    fetchOtherTerms(this.tools.fetchVocabularyDelegate, (others) => {
      this.questions.setAllAnswer([...terms, ...others]);
      super.prepareQuestions(terms, done);
    });
  }

  private showAnswerAndFail(): void {
    const { gameState } = this.screen;
    const { randomAnswers = [], vocabularyTerm = "" } = gameState.currentQuestion ?? {};
    runInAction(() => {
      gameState.indexCorrectAnswer = randomAnswers.indexOf(vocabularyTerm);
    });
    this.handleAnswerInCorrect();
  }
}
