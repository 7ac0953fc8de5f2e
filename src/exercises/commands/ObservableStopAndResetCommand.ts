import { ObservableCommand } from "./ObservableCommand";

/** The countdown bar stops and is full again. */
export class ObservableStopAndResetCommand extends ObservableCommand {
  readonly kind = "stopAndReset";
}
