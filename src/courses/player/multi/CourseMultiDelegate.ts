import { observable, observableRef, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { CourseChoice, MultiModel } from "./createCourseMultiModel";
import type { PollShares } from "./formatDataPoll";

const WRONG_DURATION = 500;

type Judge = Pick<
  QuestionPlayer,
  | "isChecking"
  | "handleAnswerCorrect"
  | "handleAnswerInCorrect"
  | "holdClock"
  | "leaveOut"
  | "showExplain"
  | "vote"
>;

/** Judges the choice of one answer, or counts it as a vote. */
export class CourseMultiDelegate {
  readonly choices: readonly CourseChoice[];
  /** The judged answers by their place. */
  readonly marks = observable.map<number, { isRight: boolean; duration: number }>([], { deep: false });
  /** The places of the pictures that can't be had: their texts stand in for them. */
  readonly missing = observable.set<number>();
  private isLeftOut = false;
  /** The learner's vote. */
  @observable accessor indexSelect = -1;
  /** How everybody has voted. */
  @observableRef accessor dataResultPoll: PollShares | undefined;

  constructor(
    readonly model: MultiModel,
    private readonly player: Judge,
    /** How long a wrong answer shows that it is wrong. */
    private readonly wrongDuration = WRONG_DURATION,
  ) {
    // A poll keeps its order: answers such as "often" and "never" follow each other.
    this.choices = model.isPoll ? model.choices : shuffle(model.choices);
  }

  readonly handleMultiSelectAnswer = (index: number): void => {
    const { player, model } = this;
    const choice = this.choices[index];
    if (!choice || player.isChecking || this.indexSelect >= 0) return;
    if (model.isPoll) {
      void this.handleMultiSelectAnswerPoll(index);
      return;
    }
    const { isCorrect: isRight, explain, text: answer } = choice;
    this.mark(index, isRight);
    const goOn = () => (isRight ? player.handleAnswerCorrect() : player.handleAnswerInCorrect(true));
    if (explain) player.showExplain({ text: explain, isRight, answer }, goOn);
    else goOn();
  };

  /** An answer that is neither seen nor read can only be guessed. */
  readonly takeMissing = (index: number): void => {
    if (this.choices[index]?.text) runInAction(() => this.missing.add(index));
    else if (!this.isLeftOut) {
      this.isLeftOut = true;
      this.player.leaveOut();
    }
  };

  /** The learner has seen the result of a poll. */
  readonly closePoll = (): void => this.player.handleAnswerCorrect({ isSilent: true });

  private async handleMultiSelectAnswerPoll(index: number): Promise<void> {
    runInAction(() => {
      this.indexSelect = index;
    });
    this.player.holdClock(true);
    const shares = await this.player.vote(this.model.questionId, index + 1, this.choices.length);
    runInAction(() => {
      this.dataResultPoll = shares;
    });
    if (!shares) this.closePoll();
  }

  /** A wrong answer is free again once it was seen to be wrong. */
  private mark(index: number, isRight: boolean): void {
    const duration = isRight ? config.multi.durationAni : this.wrongDuration;
    runInAction(() => this.marks.set(index, { isRight, duration }));
    if (!isRight) setTimeout(() => runInAction(() => this.marks.delete(index)), duration);
  }
}
