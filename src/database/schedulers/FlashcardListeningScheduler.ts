import type { ReviewedTerm } from "./SkillScheduler";
import { SpacedRepetitionScheduler } from "./SpacedRepetitionScheduler";

/** Listening to flashcards shows when terms are due, and leaves their levels as they are. */
export class FlashcardListeningScheduler extends SpacedRepetitionScheduler {
  override getNextLevel(term: ReviewedTerm): number {
    return this.getLevel(term);
  }
}
