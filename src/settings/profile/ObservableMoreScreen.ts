import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableMoreScreen extends ObservableScreen {
  /** This version has news that the learner has not read. */
  @observable accessor isWhatNew = false;
  /** Developer mode. */
  @observable accessor isDevMob = false;
  @observable accessor syncState: "SYNC" | "SYNCING" | "SYNC_COMPLETE" = "SYNC";
}
