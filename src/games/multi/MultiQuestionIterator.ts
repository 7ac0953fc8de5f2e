import { foldCase } from "@/core/text/foldCase";
import { shuffle } from "@/core/utils/shuffle";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableMultiQuestion } from "../framework/models/ObservableMultiQuestion";
import { askTerm } from "../framework/play/askTerm";
import { TermQueue } from "../framework/play/TermQueue";

const ANSWERS = 4;

/** Asks for a term by its meaning or by a sentence that lacks it. */
export class MultiQuestionIterator extends TermQueue<
  ObservableMultiQuestion,
  [withContext: boolean, withDefinition: boolean]
> {
  private answers: readonly string[] = [];

  /** The texts that wrong answers are drawn from. */
  setAllAnswer(answers: readonly string[]): void {
    const distinct = new Map(answers.filter(Boolean).map((answer) => [foldCase(answer), answer]));
    this.answers = [...distinct.values()];
  }

  /** Whether every question can offer enough to choose from. */
  get hasEnoughAnswers(): boolean {
    return this.answers.length >= ANSWERS;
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
    const wrong = shuffle(this.answers.filter((answer) => foldCase(answer) !== foldCase(vocabularyTerm)));
    return new ObservableMultiQuestion(
      questionId,
      vocabularyTerm,
      transcript,
      shuffle([vocabularyTerm, ...wrong.slice(0, ANSWERS - 1)]),
      meaning,
      audio_f,
      audio_m,
    );
  }
}
