/*
 * Binds the spoken game screen to the state and stats of this game, and gives its inherited counts
 * a second name.
 */
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import type { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";
import { ObservableSpokenGameScreen } from "./ObservableSpokenGameScreen";

export class ObservableFillInTheBlankScreen extends ObservableSpokenGameScreen<
  ObservableFillInTheBlankGameState,
  ObservableFillInTheBlankGameStats
> {
  /** The counts of the writing skill. */
  get countsWriting(): DueAndNew | undefined {
    return this.counts;
  }

  /**
   * Writes through to counts, so both names show the same value.
   */
  set countsWriting(counts: DueAndNew | undefined) {
    this.counts = counts;
  }
}
