import { observable, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import type { DailyInfo } from "./LearningInfo";
import { ObservableLearningInfoState } from "./ObservableLearningInfoState";

export class ObservableLearningInfoStore extends ObservableStore {
  @observableRef accessor learningState = new ObservableLearningInfoState();
  /** The day's record as it was when the learner last looked at the daily goal. */
  @observableRef accessor dailyInfoLastView: Readonly<DailyInfo> | undefined;
  /** All points at that moment. */
  @observable accessor totalPointLastView = 0;

  override reset(other: ObservableLearningInfoStore): void {
    this.learningState = other.learningState;
    this.dailyInfoLastView = other.dailyInfoLastView;
    this.totalPointLastView = other.totalPointLastView;
  }
}
