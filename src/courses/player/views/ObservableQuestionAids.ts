import { actionBound, observable } from "mobx";

/** The help that the learner has switched on. It stays from one question to the next. */
export class ObservableQuestionAids {
  /** The question is shown in the learner's language. */
  @observable accessor showTrans = false;
  /** What is to be heard can be read too. */
  @observable accessor isShowTextAudio = false;
  @observable accessor isSlow = false;

  @actionBound transQuestionText(): void {
    this.showTrans = !this.showTrans;
  }

  @actionBound onShowTextAudio(): void {
    this.isShowTextAudio = true;
  }

  @actionBound onCloseTextAudio(): void {
    this.isShowTextAudio = false;
  }

  @actionBound toggleSlow(): void {
    this.isSlow = !this.isSlow;
  }
}
