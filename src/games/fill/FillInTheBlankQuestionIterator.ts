import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { TermQueue } from "../framework/play/TermQueue";
import { ObservableFillInTheBlankQuestion } from "./ObservableFillInTheBlankQuestion";

/** Asks for a term to be written, by its meaning or by a sentence that lacks it. */
export class FillInTheBlankQuestionIterator extends TermQueue<ObservableFillInTheBlankQuestion> {
  protected createQuestion(term: GameTerm): ObservableFillInTheBlankQuestion {
    const { questionId, vocabularyTerm, transcript, meaning, audio_f, audio_m } = askTerm(term);
    return new ObservableFillInTheBlankQuestion(
      questionId,
      vocabularyTerm,
      undefined,
      transcript,
      meaning,
      audio_f,
      audio_m,
    );
  }
}
