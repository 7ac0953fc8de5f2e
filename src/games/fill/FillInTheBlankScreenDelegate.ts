import { action, computed, type ObservableMap, observable, observableRef, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { isWrittenAnswer } from "@/state/terms/writtenAnswers";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { type AskedTerm, askTerm } from "../framework/play/askTerm";
import { getTimeForTerm } from "../framework/play/getTimeForTerm";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { TermQueue } from "../framework/play/TermQueue";
import { findSynonyms } from "./findSynonyms";

const rules: SkillGameRules<ScreenName.FILL_IN_THE_BLANK_SCREEN> = {
  screenName: ScreenName.FILL_IN_THE_BLANK_SCREEN,
  section: "fillInTheBlank",
  mode: ModeMixGame.FILL_IN_THE_BLANK,
  skill: TypeSkillGame.WRITING,
  needsClue: true,
  hasClips: true,
  countsEveryAnswer: true,
  names: { start: "start_fillInTheBlank", finish: "fill in the blank", points: "fillInTheBlank" },
  maxLength: 300,
};

interface ObservableFillInTheBlankQuestion extends AskedTerm {
  /** Other words with the meaning that is shown. They are not wanted, but no mistake. */
  answersMore?: readonly string[];
}

/** Asks for a term to be written, by its meaning or by a sentence that lacks it. */
class FillInTheBlankQuestionIterator extends TermQueue<ObservableFillInTheBlankQuestion> {
  protected createQuestion(term: GameTerm): ObservableFillInTheBlankQuestion {
    return observable({ ...askTerm(term), answersMore: undefined }, undefined, { deep: false });
  }
}

/** The running state of a game with typed answers. */
export class ObservableFillInTheBlankGameState extends ObservableSkillGameState<ObservableFillInTheBlankQuestion> {
  /** The answer's field is to take the focus. */
  @observable accessor shouldAutoFocus = false;
  @observable accessor currentAnswer = "";
  @observable accessor currentHint = "";
  /** Wrong answers handed in, by term: they lower its points. */
  @observableRef accessor numFalseHitEnter: ObservableMap<string, number> = observable.map();
  /** How answers are compared. */
  @observable accessor langCode = "en";
  @observable accessor multiLine = false;

  @action override reset(remainingTime: number): void {
    super.reset(remainingTime);
    this.currentAnswer = "";
    this.langCode = "en";
    this.multiLine = false;
    this.numFalseHitEnter = observable.map();
  }

  /** The expected answer. */
  get getAnswer(): string {
    return this.currentQuestion?.vocabularyTerm ?? "";
  }

  @computed get isCurrentAnswerCorrect(): boolean {
    return isWrittenAnswer(this.currentAnswer, this.getAnswer, this.langCode);
  }
}

export class ObservableFillInTheBlankScreen extends ObservableSpokenGameScreen<
  ObservableFillInTheBlankGameState,
  ObservableSkillGameStats
> {}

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

  /** Nobody is kept from the rest of the words by one of them. */
  get canSkip(): boolean {
    return this.getHitEnterFail() + this.getCurFalse() >= get("numFalseShowSkipFillGame");
  }

  override getTimeToPlay() {
    return getTimeForTerm(this.screen.gameState.getAnswer, "fillInTheBlank");
  }

  protected askNext(isRetry: boolean): ObservableFillInTheBlankQuestion | undefined {
    this.screen.gameState.currentAnswer = "";
    this.screen.gameState.langCode = this.tools.rootStore.setStore.existingCurrentSet.learningLanguageCode;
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

export const fillGame: SkillGameLogic<
  ObservableFillInTheBlankScreen,
  FillInTheBlankScreenDelegate,
  ScreenName.FILL_IN_THE_BLANK_SCREEN
> = {
  rules,
  createModel: ({ selectedCategoryNames }) =>
    new ObservableFillInTheBlankScreen({
      rules,
      gameState: new ObservableFillInTheBlankGameState(),
      gameStats: new ObservableSkillGameStats(rules),
      selectedCategoryNames,
    }),
  createDelegate: (screen, tools) =>
    new FillInTheBlankScreenDelegate(screen, tools, rules, new FillInTheBlankQuestionIterator()),
};
