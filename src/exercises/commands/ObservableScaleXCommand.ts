import { ObservableCommand } from "./ObservableCommand";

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
