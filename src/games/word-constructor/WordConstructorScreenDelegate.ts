/*
 * Holds the logic of a game where a term is built from its mixed letters. The question queue turns
 * vocabulary into questions, the delegate resets the game state for each one, and the letter
 * delegate fills the places in that same state. A submit reads the state back and goes to the
 * handler for a right or a wrong answer. The exported bundle makes the model, the delegate and the
 * queue that belong to one game.
 */
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import {
  type BuiltTerm,
  ObservableWordConstructorGameState,
} from "@/exercises/letters/ObservableWordConstructorGameState";
import { WordConstructorDelegate } from "@/exercises/letters/WordConstructorDelegate";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { type AskedTerm, askWithAnswer } from "../framework/play/askTerm";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { TermQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "../multi/AnswerPool";

const rules: SkillGameRules<ScreenName.WORD_CONSTRUCTOR_SCREEN> = {
  screenName: ScreenName.WORD_CONSTRUCTOR_SCREEN,
  section: "wordConstructor",
  mode: ModeMixGame.WORD_CONSTRUCTOR,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  countsEveryAnswer: true,
  names: { start: "guess word", finish: "guess word", points: "wordConstructor" },
  maxLength: config.wordConstructor.MAX_LENGTH_CHAR,
  usesTermLength: true,
};

type ObservableWordConstructorQuestion = AskedTerm & BuiltTerm;

/** Asks for a term to be built from its letters. */
class WordConstructorQuestionIterator extends TermQueue<ObservableWordConstructorQuestion> {
  /**
   * Holds no terms until setAllAnswer replaces it, so that call has to come before terms are
   * queued or questions made from them.
   */
  private pool = new AnswerPool();

  /** The words that the letters too many are drawn from. */
  setAllAnswer(terms: readonly GameTerm[]): void {
    this.pool = new AnswerPool(terms);
  }

  /** One letter alone is nothing to build. */
  override addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    // The letters are mixed here just to be counted, then dropped; createQuestion mixes them anew
    // for the question itself.
    super.addVocabularyToQueueAndShuffle(terms.filter((term) => this.pool.mixLetters(term).length > 1));
  }

  protected createQuestion(term: GameTerm): ObservableWordConstructorQuestion {
    return { ...askWithAnswer(term), words: this.pool.mixLetters(term) };
  }
}

export class ObservableWordConstructorScreen extends ObservableSpokenGameScreen<
  ObservableWordConstructorGameState<ObservableWordConstructorQuestion>,
  ObservableSkillGameStats
> {}

export class WordConstructorScreenDelegate extends SkillGameDelegate<
  ObservableWordConstructorQuestion,
  ObservableWordConstructorScreen,
  WordConstructorQuestionIterator
> {
  /**
   * Shares the game state with onSubmit, so the letters placed through it decide isComplete and
   * isCorrect. Fields of a subclass are set after the base constructor has run, which is why the
   * screen can be read here.
   */
  readonly wordConstructorDelegate = new WordConstructorDelegate(this.screen.gameState);

  readonly onSubmit = (): void => {
    // An unfinished word counts as neither right nor wrong, so an early submit costs nothing.
    if (!this.screen.gameState.isComplete) return;
    if (this.isAnswered) this.handleAnswerCorrect();
    else this.handleAnswerInCorrect();
  };

  protected askNext(isRetry: boolean): ObservableWordConstructorQuestion | undefined {
    // Picks the queue's method by name and calls it on the queue itself, which keeps its "this".
    // Undefined means that there is no question to ask.
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override get isAnswered(): boolean {
    return this.screen.gameState.isCorrect;
  }

  protected override onQuestion(): void {
    // The reset comes before the presenting, so the new question doesn't start on the state of the
    // last one.
    this.screen.gameState.resetSession();
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioWc);
  }

  /**
   * Hints are the penalty here. One hint gives 1 × 1 = 1, but from the second on all of them weigh
   * double: two give 2 × 2 = 4 and three give 3 × 2 = 6.
   */
  protected override getPenalties() {
    const { usedHint } = this.screen.gameState;
    return { count: usedHint, weight: usedHint > 1 ? 2 : 1 };
  }
}

export const wordConstructorGame: SkillGameLogic<
  ObservableWordConstructorScreen,
  WordConstructorScreenDelegate,
  ScreenName.WORD_CONSTRUCTOR_SCREEN
> = {
  rules,
  // The screen and its stats get the same rules object, so both follow the same settings.
  createModel: ({ selectedCategoryNames }) =>
    new ObservableWordConstructorScreen({
      rules,
      gameState: new ObservableWordConstructorGameState(),
      gameStats: new ObservableSkillGameStats(rules),
      selectedCategoryNames,
    }),
  // Each delegate gets a queue of its own, so two games share neither questions nor letter pool.
  createDelegate: (screen, tools) =>
    new WordConstructorScreenDelegate(screen, tools, rules, new WordConstructorQuestionIterator()),
};
