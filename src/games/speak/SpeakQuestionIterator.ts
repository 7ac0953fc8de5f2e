import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { TermQueue } from "../framework/play/TermQueue";
import { createSpeakQuestion } from "./createSpeakQuestion";
import type { SpeakQuestion } from "./SpeakQuestion";

export class SpeakQuestionIterator extends TermQueue<SpeakQuestion> {
  protected createQuestion(term: GameTerm): SpeakQuestion {
    return createSpeakQuestion(term);
  }
}
