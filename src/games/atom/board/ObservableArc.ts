import type { Point } from "../models/Point";

/** Joins two letters that belong together, along their shell. */
export class ObservableArc {
  constructor(
    readonly fromPosition: Point,
    readonly toPosition: Point,
    readonly radius: number,
  ) {}
}
