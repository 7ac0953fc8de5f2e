import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import type { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";
import type { ObservableGameResult } from "./ObservableGameResult";
import { ObservableSpokenGameScreen } from "./ObservableSpokenGameScreen";

export class ObservableFillInTheBlankScreen extends ObservableSpokenGameScreen<
  ObservableFillInTheBlankGameState,
  ObservableFillInTheBlankGameStats
> {
  get fillInTheBlankResult(): ObservableGameResult {
    return this.result;
  }

  /** The counts of the writing skill. */
  get countsWriting(): DueAndNew | undefined {
    return this.counts;
  }

  set countsWriting(counts: DueAndNew | undefined) {
    this.counts = counts;
  }
}
