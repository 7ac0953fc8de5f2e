import { type IObservableArray, observable } from "mobx";
import type { ObservableElasticScaleCommand } from "./ObservableElasticScaleCommand";
import type { ObservableScaleXCommand } from "./ObservableScaleXCommand";
import type { ObservableStopAndResetCommand } from "./ObservableStopAndResetCommand";
import type { ObservableStopCommand } from "./ObservableStopCommand";

type Command =
  | ObservableScaleXCommand
  | ObservableStopCommand
  | ObservableStopAndResetCommand
  | ObservableElasticScaleCommand;

/**
 * How a delegate asks a view for animations. It appends; the view that shows the owner takes the commands out from
 * the front until none is left, and runs each.
 */
export class ObservableCommandList {
  readonly commands: IObservableArray<Command> = observable.array<Command>([], { deep: false });
}
