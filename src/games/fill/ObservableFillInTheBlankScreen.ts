import type { DueAndNew } from "@/state/terms/ObservableCategory";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import type { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";

export class ObservableFillInTheBlankScreen extends ObservableSpokenGameScreen<
  ObservableFillInTheBlankGameState,
  ObservableFillInTheBlankGameStats
> {
  /** The counts of the writing skill. */
  get countsWriting(): DueAndNew | undefined {
    return this.counts;
  }

  set countsWriting(counts: DueAndNew | undefined) {
    this.counts = counts;
  }
}
