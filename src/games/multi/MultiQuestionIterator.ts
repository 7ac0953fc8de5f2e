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

  /** The texts that wrong answers are drawn from. */
  setAllAnswer(answers: readonly string[]): void {
    this.pool = new AnswerPool(answers);
  }

  /** Whether every question can offer enough to choose from. */
  get hasEnoughAnswers(): boolean {
    return this.pool.isEnough;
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
      this.pool.mixIn(vocabularyTerm),
      meaning,
      audio_f,
      audio_m,
    );
  }
}
