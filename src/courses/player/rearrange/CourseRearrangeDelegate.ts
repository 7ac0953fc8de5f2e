import { observable, runInAction } from "mobx";
import { shuffle } from "@/core/utils/shuffle";
import type { QuestionPlayer } from "../QuestionPlayer";

const WRONG_DURATION = 600;
/** After so many wrong words the next one is shown. */
const MISTAKES_BEFORE_HINT = 3;

/** Takes the words of a sentence one by one: each must be the next one. */
export class CourseRearrangeDelegate {
  /** In the order shown. */
  readonly words: readonly string[];
  /** The places, in `words`, of those that stand in the sentence. */
  readonly placed = observable.array<number>([]);
  /** The place of the word that was wrong just now. */
  @observable accessor wrong = -1;
  @observable accessor numberFalseShowHint = 0;

  constructor(
    readonly correctAnswerOrder: readonly string[],
    private readonly player: QuestionPlayer,
  ) {
    this.words = shuffle(correctAnswerOrder);
  }

  readonly onPressQuestion = (index: number): void => {
    const { player, placed } = this;
    if (player.isChecking || placed.includes(index)) return;
    if (this.words[index] !== this.next) {
      this.fail(index);
      return;
    }
    runInAction(() => placed.push(index));
    if (placed.length === this.words.length) player.handleAnswerCorrect();
  };

  /** A hint points to this word. */
  get hinted(): number {
    if (this.numberFalseShowHint < MISTAKES_BEFORE_HINT) return -1;
    return this.words.findIndex((word, index) => word === this.next && !this.placed.includes(index));
  }

  private get next(): string | undefined {
    return this.correctAnswerOrder[this.placed.length];
  }

  /** The first mistake costs no heart: it may have been the finger's. */
  private fail(index: number): void {
    const { player } = this;
    if (player.getFalseHitEnter() > 0) player.setHeartAndCheckOver();
    player.setFalseHitEnter();
    runInAction(() => {
      this.numberFalseShowHint++;
      this.wrong = index;
    });
    setTimeout(
      () =>
        runInAction(() => {
          if (this.wrong === index) this.wrong = -1;
        }),
      WRONG_DURATION,
    );
  }
}
