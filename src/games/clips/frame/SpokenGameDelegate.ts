import type { GamePlace } from "@/video/progress/GameEntry";
import { ClipQuestionDelegate } from "./ClipQuestionDelegate";
import type { ObservableSpokenClipScreen } from "./ObservableClipGameScreen";

/** Learners may take twice as long as the speaker, and a moment to begin. */
const PATIENCE = 2;
const MOMENT = 4000;

/** What is said counts in full and once, however well it is said. What is left out stays open. */
export abstract class SpokenGameDelegate<
  Question,
  Model extends ObservableSpokenClipScreen<Question> = ObservableSpokenClipScreen<Question>,
> extends ClipQuestionDelegate<Question, Model> {
  /** For those who can't speak now: without points. */
  readonly skip = (): void => {
    if (this.model.question) this.passQuestion();
  };

  /** The milliseconds in which a part of the clip is to be said. */
  protected getDuration({ cueStart, cueEnd }: { cueStart: number; cueEnd: number }): number {
    return (cueEnd - cueStart) * PATIENCE + MOMENT;
  }

  protected override countAnswer(): void {
    const { strArr, gameIdx } = this.model;
    if (strArr.has(gameIdx)) return;
    strArr.add(gameIdx);
    super.countAnswer();
  }

  protected override findNextQuestion(from = this.model.gameIdx + 1): number {
    let index = from;
    while (this.model.strArr.has(index)) index += 1;
    return index;
  }

  protected override getPlace(): GamePlace {
    const { strArr, gameIdx, total } = this.model;
    return {
      ...super.getPlace(),
      currentIndex: Math.min(gameIdx, total - 1),
      strArr: [...strArr].sort((first, second) => first - second),
    };
  }
}
