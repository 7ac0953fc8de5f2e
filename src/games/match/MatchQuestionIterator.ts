import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import type { MatchPair } from "@/exercises/match/MatchPair";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { QuestionQueue } from "../framework/play/TermQueue";
import { createPairs } from "./createPairs";

/** Deals the terms of a play in turns. */
export class MatchQuestionIterator implements QuestionQueue {
  private terms: GameTerm[] = [];

  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    this.terms = shuffle(terms);
  }

  getNumberOfQuestionLeft(): number {
    return this.terms.length;
  }

  next(): MatchPair[] {
    const { wordPerTurn } = config.match;
    // A last pair by itself would be no question.
    const leavesOne = this.terms.length === wordPerTurn + 1;
    return createPairs(this.terms.splice(0, leavesOne ? wordPerTurn - 1 : wordPerTurn));
  }

  reset(): void {
    this.terms = [];
  }
}
