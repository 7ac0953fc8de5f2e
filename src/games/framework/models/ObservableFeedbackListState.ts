import { type ObservableMap, observable } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";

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
}
