import { mixLetters } from "@/exercises/letters/mixLetters";
import { getMeanings, isMeaningOf } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { mixAnswers } from "./mixAnswers";

/** The learner's words, from which games draw what is wrong. */
export class AnswerPool {
  private readonly words: readonly { text: string; meanings: readonly string[] }[];

  constructor(terms: readonly GameTerm[] = []) {
    this.words = terms.map((term) => ({ text: term.wordPhrase, meanings: getMeanings(term) }));
  }

  /** The term among others that mean something else. */
  mixIn(term: GameTerm): string[] {
    const own = getMeanings(term);
    const others = this.words.filter(({ meanings }) => !meanings.some((it) => isMeaningOf(it, own)));
    return mixAnswers(
      term.wordPhrase,
      others.map(({ text }) => text),
    );
  }

  /** The letters to build the term with, and some more. */
  mixLetters(term: GameTerm): string[] {
    return mixLetters(
      term.wordPhrase,
      this.words.map(({ text }) => text),
    );
  }
}
