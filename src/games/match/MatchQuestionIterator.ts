import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import type { MatchPair } from "@/exercises/match/MatchPair";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { QuestionQueue } from "../framework/play/TermQueue";
import { createPairs } from "./createPairs";

/** Deals the terms of a play in turns. */
export class MatchQuestionIterator implements QuestionQueue {
  private terms: GameTerm[] = [];
  private others: readonly GameTerm[] = [];

  /** Words to choose from beside a single term, which would be no question. */
  setOthers(terms: readonly GameTerm[]): void {
    this.others = terms;
  }

  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    this.terms = terms.length > 1 || this.others.length > 0 ? shuffle(terms) : [];
  }

  getNumberOfQuestionLeft(): number {
    return this.terms.length;
  }

  next(): MatchPair[] {
    const { wordPerTurn } = config.match;
    // A last pair by itself would be no question.
    const leavesOne = this.terms.length === wordPerTurn + 1;
    const terms = this.terms.splice(0, leavesOne ? wordPerTurn - 1 : wordPerTurn);
    const others = terms.length === 1 ? this.others.slice(0, wordPerTurn - 1) : [];
    return createPairs([...terms, ...others]).map((pair, index) => ({
      ...pair,
      isExtra: index >= terms.length,
    }));
  }

  reset(): void {
    this.terms = [];
  }
}
