import { action, observable } from "mobx";
import { LearningType } from "@/core/enums/LearningType";

/** The learning time of one play, lesson or text, in seconds. */
export class ObservableLearningTimer {
  /** Counted so far. */
  @observable accessor seconds = 0;
  /** No more than this is counted; 0 sets no limit. */
  @observable accessor maxTime: number;
  /** Under which of the day's learning times it is counted. */
  @observable accessor learningType: LearningType;
  /** For texts: the time that reading them takes, to be counted in place of the clock's. */
  @observable accessor totalInputSeconds = 0;
  /** Of the counted seconds, those that the day's record has. */
  recordedSeconds = 0;

  constructor({ learningType = LearningType.INPUT, maxTime = 0 } = {}) {
    this.maxTime = maxTime;
    this.learningType = learningType;
  }

  @action reset(): void {
    this.seconds = 0;
    this.totalInputSeconds = 0;
    this.recordedSeconds = 0;
  }
}
