import { computed, observable, observableRef } from "mobx";
import { ObservableClipGameScreen } from "./ObservableClipGameScreen";

/** A game that asks one question for each line. */
export class ObservableClipQuestionScreen<Question> extends ObservableClipGameScreen {
  @observableRef accessor questions: readonly Question[] = [];
  /** The number of questions passed. */
  @observable accessor gameIdx = 0;
  /** The wrong tries at the question. */
  @observable accessor reTryTimes = 0;
  /** Whether the answer was found, once the question is over. */
  @observable accessor result: boolean | undefined;

  get done(): number {
    return this.gameIdx;
  }

  get total(): number {
    return this.questions.length;
  }

  @computed get question(): Question | undefined {
    return this.questions[this.gameIdx];
  }
}
