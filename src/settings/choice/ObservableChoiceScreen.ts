import { observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableChoiceScreen<Value> extends ObservableScreen {
  /** What the learner has picked; stored when the screen is left. */
  @observableRef accessor choice: Value;
  @observable accessor searchText = "";

  constructor(
    /** The value that is stored now. */
    readonly opening: Value,
  ) {
    super();
    this.choice = opening;
  }
}
