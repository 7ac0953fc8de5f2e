import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservablePerformanceScreen extends ObservableScreen {
  /** The note that today's coins are waiting. */
  @observable accessor toolTipVisible = false;
  @observable accessor isAppeared = false;
}
