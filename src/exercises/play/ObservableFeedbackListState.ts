import { computed, type ObservableMap, observable } from "mobx";
import { Feedback } from "@/core/enums/Feedback";

/** Grades by term. A game with several kinds of questions adds `prefixIdFeedback(mode)` to the term's id. */
export type FeedbackList = ObservableMap<string, Feedback>;

/** The grades of a game. Maps that are handed in are used as they are: whoever gave them sees every change. */
export class ObservableFeedbackListState {
  constructor(
    readonly feedbackList: FeedbackList,
    readonly feedbackSpeakList: FeedbackList = observable.map(),
    readonly feedbackWritingList: FeedbackList = observable.map(),
    readonly feedbackInputList: FeedbackList = observable.map(),
  ) {}

  @computed get numOfPoor(): number {
    return this.count(Feedback.POOR);
  }

  @computed get numOfFair(): number {
    return this.count(Feedback.FAIR);
  }

  @computed get numOfGood(): number {
    return this.count(Feedback.GOOD);
  }

  @computed get numOfGreat(): number {
    return this.count(Feedback.GREAT);
  }

  @computed get numOfSuperb(): number {
    return this.count(Feedback.SUPERB);
  }

  /** Where a play has a list for each skill, those are the grades that are stored and corrected. */
  private count(grade: Feedback): number {
    const bySkill = [this.feedbackSpeakList, this.feedbackWritingList, this.feedbackInputList];
    const lists = bySkill.some(({ size }) => size > 0) ? bySkill : [this.feedbackList];
    return lists.flatMap((list) => [...list.values()]).filter((given) => given === grade).length;
  }
}
