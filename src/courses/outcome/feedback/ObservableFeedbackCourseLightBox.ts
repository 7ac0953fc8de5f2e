import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FeedbackQuestion } from "./getFeedbackQuestions";

export class ObservableFeedbackCourseLightBox extends ObservableScreen {
  /** The position of the question in view. */
  @observable accessor index = 0;
  /** The answers by form field, in the order in which they were first given. */
  readonly values = observable.map<string, string>();
  /** Under way; or it didn't arrive, and all answers wait for another try. */
  @observable accessor sending: "no" | "now" | "failed" = "no";
  /** The learner is thanked. */
  @observable accessor showResult = false;

  constructor(
    readonly feedbackList: readonly FeedbackQuestion[],
    readonly keys: readonly string[],
  ) {
    super();
  }
}
