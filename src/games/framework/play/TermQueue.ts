import { shuffle } from "@/core/utils/shuffle";
import type { GameTerm } from "../fetching/formatGameTerms";

/** What the flow needs of a queue, however it makes its questions. */
export interface QuestionQueue {
  /** In the order in which they will be asked, where that is known. */
  readonly upcomingTerms?: readonly GameTerm[];
  /** For a game that draws what is wrong from other words: called first, with more than are played. */
  setAllAnswer?(terms: readonly GameTerm[]): void;
  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void;
  getNumberOfQuestionLeft(): number;
  reset(): void;
}

/** Asks for the terms of a play in random order. Each comes back until it was answered right. */
export abstract class TermQueue<Question, Options extends unknown[] = []> implements QuestionQueue {
  private terms: GameTerm[] = [];
  private current: GameTerm | undefined;

  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    this.terms = shuffle(terms);
  }

  get upcomingTerms(): readonly GameTerm[] {
    return this.terms;
  }

  getNumberOfQuestionLeft(): number {
    return this.terms.length;
  }

  next(...options: Options): Question | undefined {
    this.current = this.terms.shift();
    return this.nextIncorrect(...options);
  }

  /** The term that was just answered wrong, in a new question. */
  nextIncorrect(...options: Options): Question | undefined {
    return this.current && this.createQuestion(this.current, ...options);
  }

  reset(): void {
    this.terms = [];
    this.current = undefined;
  }

  protected abstract createQuestion(term: GameTerm, ...options: Options): Question;
}
