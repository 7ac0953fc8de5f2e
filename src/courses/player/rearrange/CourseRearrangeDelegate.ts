import { observable, runInAction } from "mobx";
import { shuffleApart } from "@/core/utils/shuffleApart";
import { ObservableRearrangeGameState } from "@/exercises/rearrange/ObservableRearrangeGameState";
import { RearrangeDelegate } from "@/exercises/rearrange/RearrangeDelegate";
import type { QuestionPlayer } from "../QuestionPlayer";

const WRONG_DURATION = 600;
/** After so many wrong words the next one is shown. */
const MISTAKES_BEFORE_HINT = 3;

/** What a word out of order costs in a lesson, where each must be the next one. */
export class CourseRearrangeDelegate {
  /** In the order shown. */
  readonly words: readonly string[];
  /** The place of the word that was wrong just now. */
  @observable accessor wrong = -1;
  private readonly gameState = new ObservableRearrangeGameState({ started: true });
  private readonly rearrangeDelegate = new RearrangeDelegate(this.gameState);
  /** The places, in `words`, of those that stand in the sentence. */
  readonly placed: readonly number[] = this.gameState.currentAnswerOrder;

  constructor(
    readonly correctAnswerOrder: readonly string[],
    private readonly player: QuestionPlayer,
  ) {
    this.words = shuffleApart(correctAnswerOrder);
    const transcript = correctAnswerOrder.join(" ");
    this.gameState.currentQuestion = {
      questionId: transcript,
      vocabularyTerm: transcript,
      transcript,
      meaning: "",
      audio_f: "",
      audio_m: "",
      correctAnswers: correctAnswerOrder,
      randomAnswers: this.words,
    };
  }

  readonly onPressQuestion = (index: number): void => {
    const { player } = this;
    if (player.isChecking) return;
    this.rearrangeDelegate.onPressQuestionCheckFalse(
      index,
      () => player.handleAnswerCorrect(),
      () => this.fail(index),
    );
  };

  /** A hint points to this word. */
  get hinted(): number {
    return this.rearrangeDelegate.hinted;
  }

  /** The first mistake costs no heart: it may have been the finger's. */
  private fail(index: number): void {
    const { player, rearrangeDelegate } = this;
    const { questionId = "" } = this.gameState.currentQuestion ?? {};
    if (player.getFalseHitEnter() > 0) player.setHeartAndCheckOver();
    player.setFalseHitEnter();
    rearrangeDelegate.updateHitEnterFail(questionId);
    if (rearrangeDelegate.getHitEnterFail(questionId) >= MISTAKES_BEFORE_HINT)
      rearrangeDelegate.showHintForce();
    runInAction(() => {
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
