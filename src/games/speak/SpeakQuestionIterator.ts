/*
 * Fills in the one step that TermQueue leaves to the speak game, turning a term into its question;
 * the rest of the queue is inherited.
 */
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { TermQueue } from "../framework/play/TermQueue";
import { createSpeakQuestion } from "./createSpeakQuestion";

export class SpeakQuestionIterator extends TermQueue<ObservableSpeakQuestion> {
  protected createQuestion(term: GameTerm): ObservableSpeakQuestion {
    return createSpeakQuestion(term);
  }
}
