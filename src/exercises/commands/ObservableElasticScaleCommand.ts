import { ObservableCommand } from "./ObservableCommand";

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
