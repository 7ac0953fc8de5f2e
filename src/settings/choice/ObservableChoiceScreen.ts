import { observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableChoiceScreen<Value> extends ObservableScreen {
  /** What the learner has picked; stored when the screen is left. */
  @observableRef accessor choice: Value;
  @observable accessor searchText = "";

  constructor(
    componentId: string,
    screenName: ScreenName,
    /** The value that is stored now. */
    readonly opening: Value,
  ) {
    super(componentId, screenName);
    this.choice = opening;
  }
}
