import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { TermQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "./AnswerPool";
import { ObservableMultiQuestion } from "./ObservableMultiQuestion";

/** Asks for a term by its meaning or by a sentence that lacks it. */
export class MultiQuestionIterator extends TermQueue<
  ObservableMultiQuestion,
  [withContext: boolean, withDefinition: boolean]
> {
  private pool = new AnswerPool();

  /** The words that wrong answers are drawn from. */
  setAllAnswer(terms: readonly GameTerm[]): void {
    this.pool = new AnswerPool(terms);
  }

  /** One answer alone is no choice. */
  override addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    super.addVocabularyToQueueAndShuffle(terms.filter((term) => this.pool.mixIn(term).length > 1));
  }

  protected createQuestion(
    term: GameTerm,
    withContext: boolean,
    withDefinition: boolean,
  ): ObservableMultiQuestion {
    const { questionId, vocabularyTerm, transcript, meaning, audio_f, audio_m } = askTerm(
      term,
      withContext,
      withDefinition,
    );
    return new ObservableMultiQuestion(
      questionId,
      vocabularyTerm,
      transcript,
      this.pool.mixIn(term),
      meaning,
      audio_f,
      audio_m,
    );
  }
}
