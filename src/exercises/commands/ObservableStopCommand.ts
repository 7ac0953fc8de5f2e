import { ObservableCommand } from "./ObservableCommand";

/** The countdown bar stays where it is. */
export class ObservableStopCommand extends ObservableCommand {
  readonly kind = "stop";
}
