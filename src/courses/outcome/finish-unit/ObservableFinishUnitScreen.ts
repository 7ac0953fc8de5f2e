import { observable, observableRef } from "mobx";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableFinishUnitScreen extends ObservableScreen {
  /** The finished one. The course store turns to the next as soon as that is opened. */
  @observableRef accessor unit: ObservableUnitCourse | undefined;
  /** Counts how often the screen has shown again, after a unit that it led to. */
  @observable accessor round = 0;

  constructor(unit: ObservableUnitCourse | undefined) {
    super();
    this.unit = unit;
  }
}
