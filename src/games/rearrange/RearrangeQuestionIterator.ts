/*
 * Makes a rearranging question from each term: the right order, a mixed order and the first clue
 * as the meaning, which is empty if there is none.
 */
import { shuffle } from "@/core/utils/shuffle";
import type { ObservableRearrangeQuestion } from "@/exercises/rearrange/ObservableRearrangeQuestion";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { TermQueue } from "../framework/play/TermQueue";
import { getClues } from "../framework/texts/getClues";
import { splitPieces } from "./splitPieces";

export class RearrangeQuestionIterator extends TermQueue<ObservableRearrangeQuestion> {
  protected createQuestion(term: GameTerm): ObservableRearrangeQuestion {
    const { text, pieces } = splitPieces(term);
    return {
      ...askTerm(term),
      transcript: text,
      meaning: getClues(term).meanings[0] ?? "",
      correctAnswers: pieces,
      randomAnswers: shuffleApart(pieces),
    };
  }
}

/** Never in the right order, unless there is no other. */
function shuffleApart(pieces: readonly string[]): string[] {
  // Pieces are compared by their text, so two equal words that changed places still count as the
  // right order.
  const shuffled = shuffle(pieces);
  // Moving the first piece to the end is enough: "to", "be" becomes "be", "to". Only when all
  // pieces are equal does the order stay right.
  return shuffled.every((piece, index) => piece === pieces[index])
    ? [...shuffled.slice(1), ...shuffled.slice(0, 1)]
    : shuffled;
}
