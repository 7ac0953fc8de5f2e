/*
 * Runs the game in which a term is picked from several answers. The iterator turns queued terms
 * into questions and mixes wrong answers in from its pool; the delegate asks for the next
 * question, judges the pick and passes the outcome on to the handlers it inherits. What the view
 * needs to mark the answers goes through the observable game state. A wrong pick and a timeout end
 * on the same path, which first reveals the right answer and then counts the failure.
 */
import { runInAction } from "mobx";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { askWithAnswer } from "../framework/play/askTerm";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { TermQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "./AnswerPool";

/**
 * One object for the model, the stats and the delegate, so that they can't disagree.
 */
const rules: SkillGameRules<ScreenName.MULTI_SCREEN> = {
  screenName: ScreenName.MULTI_SCREEN,
  section: "multi",
  mode: ModeMixGame.MULTIPLE_CHOICE,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  names: { start: "multi", finish: "multiple choice", points: "multi" },
};

interface ObservableMultiQuestion extends SkillQuestion {
  /** What the question shows; empty when it shows the sentence. */
  correctMeaning: string;
  /** Beside a sentence, unless the learner wants no meanings. */
  hint: string;
  /** In the order shown. */
  randomAnswers: readonly string[];
}

/** Asks for a term by its meaning or by a sentence that lacks it. */
class MultiQuestionIterator extends TermQueue<
  ObservableMultiQuestion,
  [withContext: boolean, withDefinition: boolean]
> {
  private pool = new AnswerPool();

  /** The words that wrong answers are drawn from. */
  setAllAnswer(terms: readonly GameTerm[]): void {
    // Replaces the pool as a whole, so words of an earlier call are not mixed in any more.
    this.pool = new AnswerPool(terms);
  }

  /** One answer alone is no choice. */
  override addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    // The filter asks the pool as it is now, so setAllAnswer has to come first. A pool set later
    // does not bring back a term that was dropped here.
    super.addVocabularyToQueueAndShuffle(terms.filter((term) => this.pool.mixIn(term).length > 1));
  }

  protected createQuestion(
    term: GameTerm,
    withContext: boolean,
    withDefinition: boolean,
  ): ObservableMultiQuestion {
    // Meaning and hint are taken out because they are stored differently; the other fields go into
    // the question as they are.
    const { meaning, hint, ...asked } = askWithAnswer(term, withContext, withDefinition);
    return {
      ...asked,
      correctMeaning: meaning,
      hint: withDefinition ? hint : "",
      randomAnswers: this.pool.mixIn(term),
    };
  }
}

export class ObservableMultiScreen extends ObservableSpokenGameScreen<
  ObservableSkillGameState<ObservableMultiQuestion>,
  ObservableSkillGameStats
> {}

export class MultiScreenDelegate extends SkillGameDelegate<
  ObservableMultiQuestion,
  ObservableMultiScreen,
  MultiQuestionIterator
> {
  /**
   * Judges by the text; the index only tells the view which button was pressed. An arrow function,
   * so that it can be handed to the view without losing this.
   */
  readonly handleSelectAnswer = (answer: string, index: number): void => {
    const { gameState } = this.screen;
    // Without this a second press would change the marked answer and count again.
    if (gameState.checking) return;
    const isRight = answer === gameState.currentQuestion?.vocabularyTerm;
    runInAction(() => {
      gameState.indexSelect = index;
      gameState.containerAnimation = isRight ? "correct" : "incorrect";
    });
    if (isRight) this.handleAnswerCorrect();
    else this.showAnswerAndFail();
  };

  /**
   * Settings are read anew for each question, so a change applies from the next one on. Both queue
   * methods take the flags in the same order: context, then definition.
   */
  protected askNext(isRetry: boolean): ObservableMultiQuestion | undefined {
    const { playWithContextMulti, playWithDefMulti } =
      this.tools.gameDetailSettingsDelegate.getCurrentSettings();
    return this.questions[isRetry ? "nextIncorrect" : "next"](playWithContextMulti, playWithDefMulti);
  }

  protected override onQuestion(): void {
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioMulti);
  }

  /**
   * Nothing was picked, so only the right answer gets marked and indexSelect is left alone.
   */
  protected override handleTimeUp(): void {
    this.showAnswerAndFail();
  }

  private showAnswerAndFail(): void {
    const { gameState } = this.screen;
    const { randomAnswers = [], vocabularyTerm = "" } = gameState.currentQuestion ?? {};
    runInAction(() => {
      // For "fig" among ["pear", "fig", "plum"] this is 1. Without a question the defaults give
      // -1, which is no place in the list.
      gameState.indexCorrectAnswer = randomAnswers.indexOf(vocabularyTerm);
    });
    this.handleAnswerInCorrect();
  }
}

export const multiGame: SkillGameLogic<ObservableMultiScreen, MultiScreenDelegate, ScreenName.MULTI_SCREEN> =
  {
    rules,
    createModel: ({ selectedCategoryNames }) =>
      new ObservableMultiScreen({
        rules,
        gameState: new ObservableSkillGameState(),
        gameStats: new ObservableSkillGameStats(rules),
        selectedCategoryNames,
      }),
    createDelegate: (screen, tools) =>
      new MultiScreenDelegate(screen, tools, rules, new MultiQuestionIterator()),
  };
