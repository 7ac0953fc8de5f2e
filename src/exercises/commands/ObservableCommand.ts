import { observable } from "mobx";

/** Asks the view that takes it for one animation. A command that another one stops never completes. */
export abstract class ObservableCommand {
  abstract readonly kind: "scaleX" | "stop" | "stopAndReset" | "elasticScale";
  /** The view sets it to "completed" when the animation has run to its end. */
  @observable accessor state: "waiting" | "completed" = "waiting";
}
