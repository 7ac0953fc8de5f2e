import type { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { ObservableWordConstructorQuestion } from "@/exercises/letters/ObservableWordConstructorQuestion";
import { WordConstructorDelegate } from "@/exercises/letters/WordConstructorDelegate";
import { fetchOtherTerms } from "../framework/fetching/fetchOtherTerms";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import { TermQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "../multi/AnswerPool";
import type { ObservableWordConstructorScreen } from "./ObservableWordConstructorScreen";
import { wordConstructorRules } from "./wordConstructorRules";

/** Asks for a term to be built from its letters. */
class WordConstructorQuestionIterator extends TermQueue<ObservableWordConstructorQuestion> {
  private pool = new AnswerPool();

  /** The words that the letters too many are drawn from. */
  setAllAnswer(terms: readonly GameTerm[]): void {
    this.pool = new AnswerPool(terms);
  }

  /** One letter alone is nothing to build. */
  override addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    super.addVocabularyToQueueAndShuffle(terms.filter((term) => this.pool.mixLetters(term).length > 1));
  }

  protected createQuestion(term: GameTerm): ObservableWordConstructorQuestion {
    const { questionId, vocabularyTerm, transcript, meaning, audio_f, audio_m } = askTerm(term);
    return new ObservableWordConstructorQuestion(
      questionId,
      vocabularyTerm,
      "",
      transcript,
      this.pool.mixLetters(term),
      meaning,
      audio_f,
      audio_m,
    );
  }
}

export type WordConstructorScreenModel = ObservableWordConstructorScreen<ObservableWordConstructorGameState>;

export class WordConstructorScreenDelegate extends SkillGameDelegate<
  ObservableWordConstructorQuestion,
  WordConstructorScreenModel,
  WordConstructorQuestionIterator
> {
  readonly wordConstructorDelegate = new WordConstructorDelegate(this.screen.gameState);

  constructor(screen: WordConstructorScreenModel, tools: SkillGameTools) {
    super(screen, tools, wordConstructorRules, new WordConstructorQuestionIterator());
  }

  readonly onSubmit = (): void => {
    if (!this.screen.gameState.isComplete) return;
    if (this.isAnswered) this.handleAnswerCorrect();
    else this.handleAnswerInCorrect();
  };

  protected override prepareQuestions(terms: readonly GameTerm[], done: () => void): void {
    fetchOtherTerms(this.tools.fetchVocabularyDelegate, (others) => {
      this.questions.setAllAnswer([...terms, ...others]);
      super.prepareQuestions(terms, done);
    });
  }

  protected askNext(isRetry: boolean): ObservableWordConstructorQuestion | undefined {
    return this.questions[isRetry ? "nextIncorrect" : "next"]();
  }

  protected override get isAnswered(): boolean {
    return this.screen.gameState.isCorrect;
  }

  protected override onQuestion(): void {
    this.screen.gameState.resetSession();
    this.presentQuestion(this.tools.gameDetailSettingsDelegate.getCurrentSettings().playAudioWc);
  }

  protected override getPenalties() {
    const { usedHint } = this.screen.gameState;
    return { count: usedHint, weight: usedHint > 1 ? 2 : 1 };
  }
}
