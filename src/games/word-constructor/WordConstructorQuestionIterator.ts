import { ObservableWordConstructorQuestion } from "@/exercises/letters/ObservableWordConstructorQuestion";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { TermQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "../multi/AnswerPool";

/** Asks for a term to be built from its letters. */
export class WordConstructorQuestionIterator extends TermQueue<ObservableWordConstructorQuestion> {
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
