import { type ObservableMap, observable } from "mobx";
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

  get numOfPoor(): number {
    return this.count(Feedback.POOR);
  }

  get numOfFair(): number {
    return this.count(Feedback.FAIR);
  }

  get numOfGood(): number {
    return this.count(Feedback.GOOD);
  }

  get numOfGreat(): number {
    return this.count(Feedback.GREAT);
  }

  get numOfSuperb(): number {
    return this.count(Feedback.SUPERB);
  }

  private count(grade: Feedback): number {
    return [...this.feedbackList.values()].filter((other) => other === grade).length;
  }
}
