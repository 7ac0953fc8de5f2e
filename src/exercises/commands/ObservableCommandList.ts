import { type IObservableArray, observable } from "mobx";

/** Asks the view that takes it for one animation. A command that another one stops never completes. */
abstract class ObservableCommand {
  abstract readonly kind: "scaleX" | "stop" | "stopAndReset" | "elasticScale";
  /** The view sets it to "completed" when the animation has run to its end. */
  @observable accessor state: "waiting" | "completed" = "waiting";
}

/** The countdown bar runs to this share of its width, over so many milliseconds. */
export class ObservableScaleXCommand extends ObservableCommand {
  readonly kind = "scaleX";

  constructor(
    readonly scale: number,
    readonly duration: number,
  ) {
    super();
  }
}

/** The countdown bar stays where it is. */
export class ObservableStopCommand extends ObservableCommand {
  readonly kind = "stop";
}

/** The countdown bar stops and is full again. */
export class ObservableStopAndResetCommand extends ObservableCommand {
  readonly kind = "stopAndReset";
}

interface Scale {
  scaleX: number;
  scaleY: number;
}

/** A bounce: to one size, and back to another. */
export class ObservableElasticScaleCommand extends ObservableCommand {
  readonly kind = "elasticScale";

  constructor(
    readonly scaleTo: Scale,
    readonly scaleBack: Scale,
  ) {
    super();
  }
}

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
