import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { shuffle } from "@/core/utils/shuffle";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";

/** A card: "forward" asks what its term means, "reversed" which term has its meaning. */
export interface ReviewQuestion {
  vocabulary: ObservableVocabulary;
  questionType: "forward" | "reversed";
}

/** Whether a term of this level is asked from its meaning. */
const isReversed: Record<ReviewStrategy, (level: number) => boolean> = {
  [ReviewStrategy.FORWARD]: () => false,
  [ReviewStrategy.REVERSED]: () => true,
  [ReviewStrategy.HALF_AND_HALF]: (level) => level >= 5,
  [ReviewStrategy.ALTERNATING]: (level) => (level >= 1 && level <= 3) || level >= 7,
};

/** The cards of a lesson, one after the other. There is at least one. */
export class ReviewIterator {
  private items: ReviewQuestion[];
  private index = 0;

  constructor(terms: readonly GameTerm[], strategy: ReviewStrategy) {
    this.items = terms.map((term) => {
      const vocabulary = new ObservableVocabulary(term);
      const hasMeaning = vocabulary.definitions.some(({ plainMeaning }) => plainMeaning);
      return {
        vocabulary,
        questionType: hasMeaning && isReversed[strategy](term.level) ? "reversed" : "forward",
      };
    });
  }

  get total(): number {
    return this.items.length;
  }

  current(): ReviewQuestion {
    const item = this.items[this.index];
    if (!item) throw new Error("A review without terms was opened.");
    return item;
  }

  next(): ReviewQuestion {
    this.index = Math.min(this.index + 1, this.items.length - 1);
    return this.current();
  }

  previous(): ReviewQuestion {
    this.index = Math.max(this.index - 1, 0);
    return this.current();
  }

  /** The current card is the last one. */
  isDone(): boolean {
    return this.index >= this.items.length - 1;
  }

  restart(): ReviewQuestion {
    this.index = 0;
    return this.current();
  }

  replaceCurrent(vocabulary: ObservableVocabulary): ReviewQuestion {
    const item = { ...this.current(), vocabulary };
    this.items[this.index] = item;
    return item;
  }

  /** Mixes the cards that are still to come. */
  shuffleRest(): void {
    const seen = this.items.slice(0, this.index + 1);
    this.items = [...seen, ...shuffle(this.items.slice(this.index + 1))];
  }
}
