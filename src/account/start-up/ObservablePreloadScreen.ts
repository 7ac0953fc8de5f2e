import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** An update is offered, comes down the line, and starts the app again. */
type Stage = "starting" | "failed" | "offeringUpdate" | "updating";

/** What keeps the app from starting, where the learner can remove it. */
type Obstacle = "openInOtherTab" | "storageFull";

export class ObservablePreloadScreen extends ObservableScreen {
  @observable accessor stage: Stage = "starting";
  @observable accessor obstacle: Obstacle | undefined;
  /** The learner's database was damaged, and not all of it could be read any more. */
  @observable accessor hasLosses = false;
  @observable accessor message = "";
  /** What an error says of itself. */
  @observable accessor smallMessage = "";
  /** Of the start, or of the update that is downloaded. */
  @observable accessor percent = 0;
}
