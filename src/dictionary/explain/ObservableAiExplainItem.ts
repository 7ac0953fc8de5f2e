import { action, observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";

/** What the AI says of the searched text. */
export class ObservableAiExplainItem {
  @observable accessor explain = "";
  /** The example that came with the explanation. */
  @observable accessor exam = "";
  @observable accessor state = ActivityState.INACTIVE;

  @action reset(): void {
    this.explain = "";
    this.exam = "";
    this.state = ActivityState.INACTIVE;
  }
}
